/*
 * Seats two people in one room of a real server and follows their messages both ways. One is a
 * RunningBrindle with its whole interface, the other a bare GameTable that MeetSomebody signs in
 * and brings to the same room. Waiting goes through Wait or Await, which keep the game's host
 * running while the server answers.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation.Table;

/// <summary>What two people at one table say to each other, over a real server.</summary>
public sealed class TalkTests
{
    [Fact]
    public void People_hear_each_other_until_one_is_muted_or_goes()
    {
        // Declared before the game, so the game is disposed first and never outlives its server.
        using var server = new ServerProcess().Started();
        using var game = new RunningBrindle(prepare: static game => game.Ads.HasAds = false);
        game.UntilHome();
        Wait(game, static () => ClientData.HasPlayerId);
        var guest = MeetSomebody(game);
        List<string?> heard = [];
        guest.Chat.Received.Subscribe(message => heard.Add(message.Message));

        // The chat is offered once its phrases are read, however long a busy machine takes.
        Wait(game, () => game.Scene<GameScene>().Object.GetInChildren<LocalizedMessageView>().Any());
        game.Host.Run(0.5f);
        // Avatars are round buttons too and have to be left out. The last of the others is the
        // chat button.
        var chat = Find<RoundButton>(game).Last(static button => button is not AvatarView);
        game.Host.Tap(chat).Run(0.6f).Tap(Find<LocalizedMessageView>(game).First());
        Wait(game, () => heard.Count == 1);
        Assert.StartsWith("localized:", heard[0], StringComparison.Ordinal);

        guest.Chat.Post("custom:<b>Hello</b>");
        // The tags must reach the label unchanged, as part of the text that was typed.
        Wait(game, () => Says(game, "<b>Hello</b>"));

        game.Host.Run(0.5f).Tap(Find<PlayerGameView>(game).First());
        game.UntilOpen(PlayerCardDialogScene.Endpoint);
        // The card's single switch mutes the guest, and Escape then closes the card.
        game.Host.Tap(game.Scene<PlayerCardDialogScene>().Object.GetInChildren<SettingsSwitchItemView>().Single()).Press(Key.Escape);
        game.UntilOpen(GameScene.Endpoint);
        guest.Chat.Post("custom:Anybody there?");
        // The guest hears his own message back, which proves that the server has passed it on.
        // Only then does a missing bubble mean that he is muted and not merely that the message is
        // late.
        Wait(game, () => heard.Contains("custom:Anybody there?"));
        game.Host.Run(0.5f);
        Assert.False(Says(game, "Anybody there?"));

        guest.Leave();
        // A bot takes the seat of the guest who left, and the chat button stays visible.
        Wait(game, static () => GameTable.Current.RoomState.Get().Players.Any(static player => player.IsBot));
        Assert.True(chat.Object.IsActiveInHierarchy);
        Assert.Empty(game.Faults);
    }

    private static GameTable MeetSomebody(RunningBrindle game)
    {
        BrindleNavigator.Instance.OpenMatchmaking(BrindleGameViewModelMapper.Default.Map(new BrindleGame(BrindleGameId.AllFives, "", "", "", 0)));
        // The room has to be reachable first, since the guest copies its properties to be led to
        // the same one.
        Wait(game, static () => !new GameRepository().IsRoomUnreachable());

        var player = new Brindle.Server.Tests.Player(new($"http://127.0.0.1:{ServerPlace.Find()!.Port}"));
        Await(game, player.SignIn());
        var form = new RoomForm(GameTable.Current.RoomState.Get().Properties, "", "");
        var entry = OnlineGameRoom.Enter(form, new(player.Token, player.Id, player.Id));
        Await(game, entry);
        var table = new GameTable();
        table.Enter(entry.Result!);
        Wait(game, () => game.Top == GameScene.Endpoint);
        game.UntilOpen(GameScene.Endpoint).Host.Run(1);
        return table;
    }

    private static IEnumerable<T> Find<T>(RunningBrindle game) where T : Component =>
        game.Scene<GameScene>().Object.GetInChildren<T>().Where(static view => view.Object.IsActiveInHierarchy);

    private static bool Says(RunningBrindle game, string text) =>
        Find<MessageBubbleView>(game).Any(bubble => bubble.Object.GetInChildren<TextLabel>().Any(label => label.Text == text));

    private static void Await(RunningBrindle game, Task task)
    {
        Wait(game, () => task.IsCompleted);
        // The task is complete by now, so this does not block. It rethrows the task's own
        // exception, so a failed sign-in or entry stops the test here.
        task.GetAwaiter().GetResult();
    }

    /// <summary>The server works by the real clock.</summary>
    private static void Wait(RunningBrindle game, Func<bool> condition) => game.Host.Until(() =>
    {
        // Each check gives the server 16 milliseconds of real time, as the host's own time can run
        // ahead of the clock.
        Thread.Sleep(16);
        return condition();
    });
}
