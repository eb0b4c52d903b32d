/*
 * Lays out the private table's scene: a header above three sibling contents for the lobby, the
 * loading state and the ended state. Build makes them all at once and leaves their visibility to
 * SetLobby, which switches them by the lobby's state. Inside the lobby content several parts share
 * one place, the invitation with the chat and the start card with the guest hint and the return
 * button, so a layout change to one must be checked against the others. The fields filled here are
 * used by BindView and the view methods.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class LobbyScene
{
    private const float PlayersTop = Kit.HeaderHeight + 12;
    /// <summary>
    /// The panels begin 36 below the player cards, so moving the cards or changing their height
    /// moves the invitation and the chat with them.
    /// </summary>
    private const float PanelTop = PlayersTop + PlayerPreviewCardView.ShortHeight + 36;
    private const float Margin = 48;
    private const float ActionHeight = 260;
    private const float InputHeight = 116;
    private const float Inset = 36;

    private AbstractButton _btnExitLobby = null!;
    private AbstractButton _btnGameSettings = null!;
    private AbstractButton _btnReturnToGame = null!;
    private AbstractButton _btnInviteFriend = null!;
    private StartGameButton _btnStartGame = null!;
    private AbstractButton _btnReconnect = null!;
    private LocalizedText _emptyText = null!;
    private AbstractButton _btnNewLobby = null!;
    private PlayerPreviewCardView _mainPlayerCard = null!;
    private PlayerPreviewCardView _opponentPlayerCard = null!;
    private AbstractButton _btnSendMessage = null!;
    private TextField _inputMessage = null!;
    private SceneObject _contentLobby = null!;
    private SceneObject _contentLoading = null!;
    private SceneObject _contentEmpty = null!;
    private SceneObject _panelChat = null!;
    private SceneObject _panelInvite = null!;
    private SceneObject _cardStartGame = null!;
    private SceneObject _guestHint = null!;
    private SceneObject _chatHint = null!;
    private ScrollRectEx _scrollMessages = null!;
    private TextLabel _headerSubtitle = null!;
    private TextLabel _roomCode = null!;

    public static void Register() => SceneRegistry.Register<LobbyScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var column = Kit.Column(AddFadingContent());
        var header = Kit.Header(column, string.Empty);
        // The header is made with an empty text and its label is looked up here, because SetLobby
        // writes the title later. The lookup comes before the buttons are added, so no label of
        // theirs can be found first, and First throws if the header has none.
        _headerSubtitle = header.GetInChildren<TextLabel>().First();
        _btnExitLobby = Kit.HeaderButton(header, Icons.Back, 0);
        _btnGameSettings = Kit.HeaderButton(header, Icons.Settings, 1);

        _contentLobby = new SceneObject("Lobby", column);
        BuildPlayers(_contentLobby);
        BuildInvitation(_contentLobby);
        BuildChat(_contentLobby);
        BuildActions(_contentLobby);
        _contentLoading = new SceneObject("Loading", column);
        BuildLoading(_contentLoading);
        _contentEmpty = new SceneObject("Empty", column);
        BuildEmpty(_contentEmpty);
    }

    private void BuildPlayers(SceneObject page)
    {
        var players = new SceneObject("Players", page);
        players.Transform.Top(PlayerPreviewCardView.ShortHeight, PlayersTop);
        _mainPlayerCard = PlayerPreviewCardView.Build(players, string.Empty, withStyles: false);
        _opponentPlayerCard = PlayerPreviewCardView.Build(players, StringId.LobbyWaitingText, withStyles: false);
        PlaceCard(_mainPlayerCard, 0);
        PlaceCard(_opponentPlayerCard, 1);
        VersusIconView.Build(players);
    }

    /// <summary>
    /// A side of 0 puts the card at the left edge and 1 at the right. Each is half of the content
    /// width less 24, so 24 stay free between the two.
    /// </summary>
    private static void PlaceCard(PlayerPreviewCardView card, float side) =>
        card.Transform.Place(new(side, 0.5f), (Kit.ContentWidth - 24) / 2, PlayerPreviewCardView.ShortHeight);

    private void BuildInvitation(SceneObject page)
    {
        _panelInvite = Kit.Card(page);
        // Starts at the same height as the chat panel. SetLobby shows this one while there is no
        // opponent and the chat once there is one.
        _panelInvite.Transform.Top(640, PanelTop);
        Kit.Text(_panelInvite, StringId.LobbyCreateTitle, Kit.FontSize.Title, FontFace.Bold).Transform.Top(72, 52, 60, 60);
        Kit.Paragraph(_panelInvite, StringId.LobbyInviteText).Transform.Top(110, 136, 70, 70);
        var code = Kit.Surface(_panelInvite, Palette.PrimarySoft, 40, "Code");
        code.Transform.Top(150, 270, 92, 92);
        // Empty until SetLobby writes the room code.
        _roomCode = Kit.Text(code.Object, string.Empty, Kit.FontSize.Score, FontFace.Bold, Palette.Primary);
        _btnInviteFriend = Kit.PrimaryButton(_panelInvite, StringId.LobbyCopyButton, Icons.Copy);
        _btnInviteFriend.Transform.Bottom(144, 40, 92, 92);
    }

    private void BuildChat(SceneObject page)
    {
        _panelChat = Kit.Card(page);
        // The lower margin is 48 + 260 + 36 = 344: the action strip with its own margin, and 36 of
        // air above it.
        _panelChat.Transform.Fill(0, PanelTop, 0, Margin + ActionHeight + 36);
        _scrollMessages = Kit.Scroll(_panelChat, 18, Kit.ContentWidth - 2 * Inset);
        // The input field reaches up to 36 + 116 = 152 from the panel's lower edge, and the list
        // ends at 116 + 52 = 168, which leaves 16 between them. The hint below uses the same lower
        // edge, as it stands in for the empty list.
        _scrollMessages.Transform.Fill(0, 12, 0, InputHeight + 52);
        // Lets each message row take the full width of the list. The scroll content must carry a
        // ColumnLayout, or this line fails.
        _scrollMessages.Content.Object.Get<ColumnLayout>()!.StretchAcross = true;
        _chatHint = Kit.Paragraph(_panelChat, StringId.LobbyChatEmptyText).Object;
        _chatHint.Transform.Fill(80, 20, 80, InputHeight + 52);
        _inputMessage = Kit.TextField(_panelChat, StringId.TableChatInputHint);
        _inputMessage.MaxLength = 200;
        // The right margin of 36 + 116 + 20 = 172 keeps room for the round send button, its inset
        // and a gap of 20.
        _inputMessage.Transform.Bottom(InputHeight, Inset, Inset, Inset + InputHeight + 20);
        _btnSendMessage = Kit.RoundButton(_panelChat, Icons.Send, InputHeight);
        _btnSendMessage.Transform.Place(new(1, 0), InputHeight, InputHeight, -Inset, Inset);
    }

    /// <summary>What leads to the game: only one of them is seen.</summary>
    private void BuildActions(SceneObject page)
    {
        _cardStartGame = Action(page, "StartGame");
        _btnStartGame = StartGameButton.Build(_cardStartGame);
        _btnStartGame.Transform.Fill();
        // The start button is shared with the main menu, and the price is switched off for this
        // use of it.
        _btnStartGame.SetGamePriceVisible(false);
        _guestHint = Action(page, "GuestHint");
        Kit.Paragraph(_guestHint, StringId.LobbyGuestText).Transform.Fill(60, 0, 60);
        _btnReturnToGame = Kit.PrimaryButton(Action(page, "Return"), StringId.LobbyReturnButton, Icons.Play);
    }

    /// <summary>
    /// Makes a strip at the lower edge of the page. Every strip gets the same height and margin, so
    /// they lie on top of each other and depend on SetLobby to show the right one.
    /// </summary>
    private static SceneObject Action(SceneObject page, string name)
    {
        var action = new SceneObject(name, page);
        action.Transform.Bottom(ActionHeight, Margin);
        return action;
    }

    private static void BuildLoading(SceneObject page)
    {
        // Of the 300 units the spinner takes the upper 120 and the text the lower 110, with 70
        // between them.
        var stage = Stage(page, 300);
        var spinner = Kit.Spinner(stage, 120);
        spinner.Transform.Place(new(0.5f, 1), 120, 120);
        Kit.Paragraph(stage, StringId.LobbyCreatingText).Transform.Bottom(110);
    }

    private void BuildEmpty(SceneObject page)
    {
        // Measured from the top of the 900 units, the title ends at 328, the text runs from 344 to
        // 514, the first button from 570 to 720 and the second from 750 to 900. Without the
        // reconnect button the lowest part just stays empty, and nothing moves.
        var stage = Stage(page, 900);
        var circle = Kit.Surface(stage, Palette.PrimarySoft, name: "Circle");
        circle.Transform.Place(new(0.5f, 1), 200, 200);
        Kit.Icon(circle.Object, Icons.User, 96, Palette.Primary).Transform.Center(96, 96);
        Kit.Text(stage, StringId.LobbyEndedTitle, Kit.FontSize.Title, FontFace.Bold).Transform.Top(80, 248);
        var text = Kit.Paragraph(stage, StringId.LobbyEndedText);
        text.Transform.Top(170, 344, 60, 60);
        // Kept as the localizing component and not as a label, because SetLobby swaps the string
        // id depending on whether there is a room to reconnect to.
        _emptyText = text.Object.Get<LocalizedText>()!;
        _btnNewLobby = Kit.PrimaryButton(stage, StringId.LobbyNewButton);
        _btnNewLobby.Transform.Bottom(150, 180, 92, 92);
        _btnReconnect = Kit.SecondaryButton(stage, StringId.LobbyReconnectButton, Icons.Restart);
        _btnReconnect.Transform.Bottom(150, 0, 92, 92);
    }

    private static SceneObject Stage(SceneObject page, float height)
    {
        var stage = new SceneObject("Stage", page);
        stage.Transform.Center(Kit.ContentWidth, height);
        return stage;
    }
}
