/*
 * Lets the player in the running game meet a second one, a Friend signed in by the test, in rooms
 * on a started server. The tests cover lobbies entered by code, matchmaking, a bot taking the
 * empty seat and the same player sitting down twice. The constructor waits for home and for a
 * balance, and Dispose leaves the room before the game and the server stop. Both sides advance
 * through Until, which runs the game until a condition holds, and Await does the same for tasks.
 * PlayToTheEnd brings a game to its end by making the moves for whoever is at turn.
 */
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Domain;
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>The screens on which players find each other, with a real server behind them.</summary>
public sealed class MeetingTests : IDisposable
{
    /// <summary>
    /// Initialised in this order, so the server is there before the game looks for it. xUnit makes
    /// a new instance for each case, so no two share a server or a game.
    /// </summary>
    private readonly ServerProcess _server = new();
    private readonly RunningBrindle _game = new();

    public MeetingTests()
    {
        _game.UntilHome();
        // A balance above zero shows that the server has answered; tests that compare chips need
        // it as their start.
        Until(static () => Chips > 0);
    }

    private static long Chips => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);

    private static BrindleRoom Room => GameTable.Current.RoomState.Get();

    /// <summary>
    /// The lobby's active button that is not the positive one, or null as long as no such button is
    /// shown.
    /// </summary>
    private RegularButton? TryAgain => _game.Scene<LobbyScene>().Object.GetInChildren<RegularButton>()
        .FirstOrDefault(static button => button is { IsActiveAndEnabled: true } and not PositiveButton);

    public void Dispose()
    {
        // Leaves the room while the game and the server still run; the server goes last because
        // the game talks to it.
        new GameRepository().Disconnect();
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void Friends_meet_by_a_code_choose_their_game_and_play_for_free()
    {
        var chips = Chips;
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Lobby, withStartNewGameOption: false);
        _game.Host.Run(1).Tap(Find<LobbyFragmentScene, PositiveButton>());
        _game.UntilOpen(LobbyScene.Endpoint);
        // The room has to be online before its code is copied, since the friend enters by that
        // code.
        Until(() => Room.IsOnline);
        _game.Host.Run(0.5f).Tap(Find<LobbyScene, PositiveButton>());
        Assert.Equal(Room.Id, RoomCode.Read(_game.Host.Clipboard));

        var friend = Await(Friend.SignIn());
        Assert.True(Await(friend.Enter(BrindleRoomProperties.Lobby("1.0", ""), RoomCode.Read(_game.Host.Clipboard))));
        Until(() => Room.IsFilled);
        _game.Scene<LobbyScene>().Presenter.OnBtnGameSettingsClick();
        _game.UntilOpen(LobbySettingsDialogScene.Endpoint);
        // Picks the last game on the list and closes the dialog with Escape. That the choice was
        // Block is checked at the friend's table, which proves that it has travelled there.
        _game.Host.Tap(_game.Scene<LobbySettingsDialogScene>().Object.GetInChildren<SelectableBrindleGameView>().Last()).Press(Key.Escape);
        _game.UntilOpen(LobbyScene.Endpoint);
        Until(() => friend.Table.State.Get().Game == GameId.Block);

        _game.Host.Run(0.5f).Tap(Find<LobbyScene, StartGameButton>());
        _game.UntilOpen(GameScene.Endpoint).Host.Run(2);
        // Lets real time pass without running frames, so that messages can arrive; the run after
        // it lets the game take them in.
        Thread.Sleep(300);
        _game.Host.Run(1);

        Assert.Equal(TriggerState.Active, friend.Table.State.Get().GameRunningState);
        // A game among friends costs nothing, so the chips are the same as before the lobby was
        // opened.
        Assert.Equal(chips, Chips);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void Whoever_comes_before_his_friend_does_may_try_again()
    {
        const string Code = "K7QM4XPD";
        // Nobody has opened a room with this code yet, so it is unreachable until the friend
        // enters below.
        BrindleNavigator.Instance.OpenLobby(Code);
        _game.UntilOpen(LobbyScene.Endpoint);
        Until(() => TryAgain is not null);
        Assert.True(Room.IsUnreachable);

        var friend = Await(Friend.SignIn());
        Assert.True(Await(friend.Enter(BrindleRoomProperties.Lobby("1.0", Code), Code)));
        _game.Host.Run(0.5f).Tap(TryAgain!);

        // Checks the code as well, because a filled room of another name would not be the
        // friend's.
        Until(() => Room is { IsFilled: true, Id: Code });
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void A_guest_reads_his_result_although_the_next_game_runs_and_may_invite_others_once_his_friend_has_gone()
    {
        const string Code = "K7QM4XPD";
        // The friend enters first, so that the player here comes as the guest and the friend
        // begins the games.
        var friend = Await(Friend.SignIn());
        Assert.True(Await(friend.Enter(BrindleRoomProperties.Lobby("1.0", Code), Code)));
        BrindleNavigator.Instance.OpenLobby(Code);
        Until(() => friend.Room.IsFilled);
        friend.Begin(GameId.Block, 1);
        _game.UntilOpen(GameScene.Endpoint);
        PlayToTheEnd(friend);
        _game.UntilOpen(RoundResultDialogScene.Endpoint);

        // Begins the next game while the guest still has the round result open. Waiting until the
        // table here is active makes sure that the news has arrived before Escape is pressed.
        friend.Begin(GameId.Block, 1);
        Until(static () => GameTable.Current.State.Get().GameRunningState == TriggerState.Active);
        _game.Host.Run(0.5f).Press(Key.Escape);
        // Escape must lead on to the result of the finished game and not into the one now running.
        _game.UntilOpen(GameResultScene.Endpoint);
        _game.Scene<GameResultScene>().Presenter.OnBtnContinueClick();
        _game.UntilOpen(LobbyScene.Endpoint);

        // The friend leaves in the middle of the game, which is then played to its end. After that
        // the seat is free, and the invitation must still carry the code of the same room.
        friend.Table.Leave();
        PlayToTheEnd(friend);
        Until(static () => !Room.IsFilled);
        _game.Host.Run(0.5f).Tap(Find<LobbyScene, PositiveButton>());

        Assert.Equal(Code, RoomCode.Read(_game.Host.Clipboard));
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void Whoever_waits_for_ten_seconds_finds_a_bot_though_he_looks_at_another_window()
    {
        var game = BrindleGameViewModelMapper.Default.Map(new BrindleGamesRepository().GetBrindleGames()[0]);
        BrindleNavigator.Instance.OpenMatchmaking(game);
        _game.UntilOpen(MatchmakingScene.Endpoint);
        Until(() => Room.IsOnline);
        // Without focus the game has to go on counting. After 8 seconds no opponent is there yet;
        // the 3 seconds below make it 11, past the ten after which a bot comes.
        _game.Host.SetFocus(false).Run(8);
        Assert.False(Room.IsFilled);

        _game.Host.Run(3);
        _game.UntilOpen(GameScene.Endpoint);

        Assert.Contains(Room.Players, static player => player.IsBot);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void Whoever_sits_down_with_another_device_is_led_home_here_and_told_why()
    {
        var friend = Await(Friend.SignIn());
        var multiplier = new BrindleSessionDataRepository().WinnerGameScoreMultiplier();
        // Set to something other than 1, so that the check at the end can tell whether losing the
        // seat resets it.
        multiplier.Set(2);
        var game = BrindleGameViewModelMapper.Default.Map(new BrindleGamesRepository().GetBrindleGames()[0]);
        // The friend waits with the same game and 250, so the search here finds that room instead
        // of opening its own.
        Assert.True(Await(friend.Enter(BrindleRoomProperties.Matchmaking(GameId.AllFives, "1.0", 250))));
        BrindleNavigator.Instance.OpenMatchmaking(game);
        Until(() => friend.Room.IsFilled);
        friend.Begin(GameId.AllFives, 250);
        _game.UntilOpen(GameScene.Endpoint).Host.Run(1);

        // Enters the same room once more with the credentials of the player here, as a second
        // device would.
        var player = FirebaseClient.DefaultInstance.Credentials!;
        var other = Await(OnlineGameRoom.Enter(new(Room.Properties, "", ""), player))!;
        _game.UntilOpen(MessageBoxDialogScene.Endpoint);

        Assert.Equal(StringId.TableSeatTakenTitle.ToText(), _game.Scene<MessageBoxDialogScene>().Title.Target!.Text);
        // This side has lost the room, while the other table sees all players online: the seat was
        // taken over, not given up.
        Assert.True(Room.IsUnreachable && other.State.Get().Players.All(static seated => seated.IsOnline));
        _game.Host.Press(Key.Escape);
        _game.UntilHome();
        Assert.Equal(1, multiplier.Get()); // it belongs to that game, not to the next one here
        Assert.Empty(_game.Faults);
        other.Dispose();
    }

    /// <summary>
    /// Case, spaces and a hyphen do not matter, but the code must have exactly eight fitting
    /// characters: seven, nine, or a slash among them give an empty string. In a whole message the
    /// code is found among the other words and links.
    /// </summary>
    [Theory]
    [InlineData("K7QM4XPD", "K7QM4XPD")]
    [InlineData(" k7qm-4xpd ", "K7QM4XPD")]
    [InlineData("K7QM 4XP1", "K7QM4XP1")]
    [InlineData("K7QM 4XP", "")]
    [InlineData("K7QM4XP/", "")]
    [InlineData("", "")]
    [InlineData("Play with me! My code is K7QM 4XPD.https://brindle.example/?link=https%3A%2F%2Fbrindle.example%2F%3Flobby_room_id%3Dk7qm4xpd :)", "K7QM4XPD")]
    [InlineData("https://brindle.example/?lobby_room_id=K7QM4XPDX", "")]
    public void A_code_is_read_however_it_was_typed(string typed, string code) => Assert.Equal(code, RoomCode.Read(typed));

    /// <summary>Plays for both, or lets the bot play for a friend who has gone.</summary>
    private void PlayToTheEnd(Friend friend) => Until(() =>
    {
        var state = GameTable.Current.State.Get();
        // Between rounds the side that is master starts the next one. During a round the move is
        // made at the friend's table if it is the friend's turn, otherwise at the table here. The
        // null check lets a turn pass when that table has no game any more.
        if (state is { GameRunningState: TriggerState.Active, RoundRunningState: TriggerState.Idle })
            (Room.IsMaster ? GameTable.Current : friend.Table).Game!.StartRound();
        else if (state.ActivePlayerId is { } active)
            (active == friend.Id ? friend.Table : GameTable.Current).Game?.CompleteMove(active);
        // The state was read before the move, so the end is noticed on the next pass.
        return state.GameRunningState == TriggerState.Idle;
    });

    /// <summary>
    /// Does not wait: it throws if no active view of this type is there, so the scene must be open
    /// already.
    /// </summary>
    private T Find<TScene, T>() where TScene : Core.Scenes.SceneController where T : class =>
        _game.Scene<TScene>().Object.GetInChildren<T>().First(static view => view is Component { IsActiveAndEnabled: true });

    private void Until(Func<bool> condition) => _game.Host.Until(condition);

    /// <summary>
    /// Keeps the game running while the task is under way, where a blocking wait would stop it.
    /// GetResult then throws the task's own exception and not an AggregateException.
    /// </summary>
    private T Await<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }
}
