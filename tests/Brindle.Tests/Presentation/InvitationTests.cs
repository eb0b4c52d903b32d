/*
 * Opens a friend's invitation link at awkward moments and checks that the player ends up at that
 * friend's table. Each test starts the game, and the link tests have OpenFriendsTable lay a table
 * on the server under the code that the link carries. After the link is opened,
 * UntilSeatedWithFriend waits for the filled room and the lobby. The last test goes the other way
 * and turns a copied invitation back into its code.
 */
using Kestrova.Brindle;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Tests.Domain;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>A friend's link, opened wherever the player may just be.</summary>
public sealed class InvitationTests : IDisposable
{
    private const string Code = "K7QM4XPD";
    /// <summary>
    /// The room code sits in an address that is itself an escaped parameter of the outer one: %3D
    /// is "=" and %26 is "&amp;". So the inner address must be taken out and unescaped before
    /// lobby_room_id can be read.
    /// </summary>
    private static readonly Uri s_link = new($"https://brindle.example/?link=https%3A%2F%2Fbrindle.example%2F%3Flink_type%3Dlink_type%26lobby_room_id%3D{Code}");

    /// <summary>
    /// Started before the test body runs, so the game finds it from the beginning.
    /// </summary>
    private readonly ServerProcess _server = new ServerProcess().Started();
    private RunningBrindle _game = null!;

    /// <summary>
    /// Goes through the current table at each access, since following a link changes the room.
    /// </summary>
    private static BrindleRoom Room => GameTable.Current.RoomState.Get();

    public void Dispose()
    {
        // Leaves the room while game and server are still there, then ends the game before the
        // server it talks to.
        new GameRepository().Disconnect();
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_link_opened_while_the_menu_arrives_or_a_table_is_laid_is_followed_as_soon_as_it_can_be()
    {
        _game = new RunningBrindle().UntilHome();
        OpenFriendsTable();
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Lobby, withStartNewGameOption: false);
        // Opened without waiting for the menu, so the link comes while the scene is still
        // changing.
        BrindleGame.OpenLink(s_link);
        UntilSeatedWithFriend();

        _game.Scene<LobbyScene>().Presenter.OnBtnExitLobbyClick();
        _game.UntilHome();
        BrindleNavigator.Instance.OpenLobby("");
        _game.UntilOpen(LobbyScene.Endpoint);
        // The lobby is open, but nothing has waited for its room to be online, so the link may
        // find the table half laid.
        BrindleGame.OpenLink(s_link);
        UntilSeatedWithFriend();
    }

    [Fact]
    public void A_link_leads_away_from_whatever_dialog_is_open()
    {
        _game = new RunningBrindle().UntilHome();
        OpenFriendsTable();
        BrindleNavigator.Instance.OpenWhoAreYouDialog();
        _game.UntilOpen(WhoAreYouDialogScene.Endpoint);
        // Nobody answers this dialog, so its task is dropped and not awaited. The link has to get
        // past both dialogs unanswered.
        _ = CloudPlatform.Device.IdentityDialog.Ask(new(CloudProviders.Facebook, []));
        _game.UntilOpen(IdentityDialogScene.Endpoint);

        BrindleGame.OpenLink(s_link);
        UntilSeatedWithFriend();
    }

    [Fact]
    public void A_link_opened_during_a_game_waits_for_its_end()
    {
        _game = new RunningBrindle().UntilHome();
        OpenFriendsTable();
        BrindleNavigator.Instance.OpenMatchmaking(BrindleGameViewModelMapper.Default.Map(new BrindleGamesRepository().GetBrindleGames()[0]));
        _game.UntilOpen(GameScene.Endpoint).Host.Run(5);
        // Kept to show that the link doesn't pull the player out of the running game; until the
        // end there is only a label that tells of the invitation.
        var room = Room.Id;

        BrindleGame.OpenLink(s_link);
        _game.Host.Until(() => _game.Scene<GameScene>().Object.GetInChildren<TextLabel>().Any(static label => label.Text == StringId.TableInvitationText.ToText()));
        Assert.Equal(room, Room.Id);

        // The link isn't opened again, so the game must have kept it until now.
        _game.Scene<GameScene>().GoHome();
        UntilSeatedWithFriend();
    }

    [Fact]
    public void A_pasted_invitation_becomes_its_code()
    {
        _game = new RunningBrindle().UntilHome();
        BrindleNavigator.Instance.OpenLobby("");
        // The invitation is made from the room's id, so the room has to be online before the
        // button is pressed.
        _game.UntilOpen(LobbyScene.Endpoint).UntilServed(static () => Room.IsOnline);
        _game.Host.Run(0.5f);
        _game.Scene<LobbyScene>().Presenter.OnBtnInviteClick();
        var (invitation, code) = (_game.Host.Clipboard, RoomCode.Show(Room.Id));
        Assert.Contains(code, invitation);
        Assert.Contains("https://", invitation);

        _game.Scene<LobbyScene>().Presenter.OnBtnExitLobbyClick();
        _game.UntilHome().Host.Run(1);
        var field = _game.Scene<LobbyFragmentScene>().Object.GetInChildren<TextField>().Single();
        field.Focus(); // no tap: the menu may be asking who plays
        // Line breaks and other control characters are left out, and the rest is typed as one long
        // text. The field has to find the code in it and drop everything else, the address
        // included.
        _game.Host.Type(string.Concat(invitation.Where(static character => !char.IsControl(character)))).Run(0.1f);

        Assert.Equal(code, field.Text);
    }

    private void OpenFriendsTable()
    {
        var friend = Friend.SignIn();
        // Keeps the game running until the friend has signed in. Reading Result before that would
        // block the thread that runs the game.
        _game.UntilServed(() => friend.IsCompleted);
        var entry = friend.Result.Enter(BrindleRoomProperties.Lobby("1.0", Code), Code);
        _game.UntilServed(() => entry.IsCompleted);
        Assert.True(entry.Result);
    }

    private void UntilSeatedWithFriend()
    {
        // Filled and with the friend's code at once: the player's own room would fail on the code,
        // and the friend's table without the player on IsFilled.
        _game.UntilServed(static () => Room is { IsFilled: true, Id: Code }).UntilOpen(LobbyScene.Endpoint);
        Assert.Empty(_game.Faults);
    }
}
