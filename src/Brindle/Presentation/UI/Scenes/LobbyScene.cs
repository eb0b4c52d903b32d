/*
 * Shows the state of a private table and passes the player's actions to the presenter.
 * OnCreateScene attaches the view and hands over the invited room, and the presenter then drives
 * the scene through SetLobby, the profile setters and the chat methods. SetLobby derives the
 * visibility of all the overlapping parts from one view model. The opponent's profile and presence
 * arrive by separate calls, so both are stored and ShowOpponent combines them, whichever comes
 * first. On exit the view is detached before the presenter is ended.
 */
using System.Globalization;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The private table of two friends, before and between their games.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LobbyScene : BrindleScene<ILobbyContract.ILobbyPresenter, LobbyPresenter>, ILobbyContract.ILobbyView
{
    public const string Endpoint = "Lobby";

    private const float SecondsToSayCopied = 2;

    private ChatMessagesAdapter _chatMessagesAdapter = null!;
    /// <summary>
    /// Last profile received. It is kept while the place is free, so that the card can be filled
    /// again from SetLobby alone.
    /// </summary>
    private BrindlePlayerViewModel _opponent = BrindlePlayerViewModel.None;
    private bool _hasOpponent;

    public void SetLobby(LobbyViewModel lobby)
    {
        // Most parts below also ask for the ready state, so a lobby that is being created or has
        // ended shows none of them, whatever its other flags say.
        var isReady = lobby.State == LobbyState.Ready;
        _contentLoading.SetActive(lobby.State == LobbyState.Creating);
        _contentLobby.SetActive(isReady);
        _contentEmpty.SetActive(lobby.State == LobbyState.Ended);
        // With a room to return to, the button appears and the text speaks of an ended lobby.
        // Without one, the button goes and the offline text takes its place.
        _btnReconnect.Object.SetActive(lobby.HasReconnectRoomId);
        _emptyText.SetLocalizedText(lobby.HasReconnectRoomId ? StringId.LobbyEndedText : StringId.LobbyOfflineText);
        _panelChat.SetActive(isReady && lobby.HasOpponentPlayer);
        _panelInvite.SetActive(isReady && !lobby.HasOpponentPlayer);
        // With an opponent present and no game running, the master gets the start card here and
        // the guest gets the hint below. Once the game has started both are off, and the return
        // button shows for either player.
        _cardStartGame.SetActive(isReady && lobby is { IsMaster: true, IsGameStarted: false, HasOpponentPlayer: true });
        _guestHint.SetActive(isReady && lobby is { IsMaster: false, IsGameStarted: false, HasOpponentPlayer: true });
        _btnReturnToGame.Object.SetActive(lobby.IsGameStarted);
        _btnGameSettings.Object.SetActive(isReady && lobby is { IsMaster: true, IsGameStarted: false });
        _roomCode.Text = lobby.RoomCode;
        GameButtonViewBinder.Default.Bind(_btnStartGame, lobby.ActiveGame);
        // Name and description are set after Bind, so that these texts stand whatever the binder
        // has written: the name is the start label, and the game's own name moves to the
        // description.
        _btnStartGame.SetGameName(StringId.LobbyStartButton.ToText());
        _btnStartGame.SetGameDescription(lobby.ActiveGame.Name);
        // Without a game the header shows the general lobby title. With one it shows name and
        // winning score, so a game named Long played to 100 reads "Long 100". The invariant
        // culture keeps the digits free of local formatting.
        _headerSubtitle.Text = lobby.ActiveGame.IsNone
            ? StringId.LobbyTitle.ToText()
            : $"{lobby.ActiveGame.Name} {lobby.WinGameScore.ToString(CultureInfo.InvariantCulture)}";
        // Must be stored before ShowOpponent, which reads it to choose between the known profile
        // and the empty one.
        _hasOpponent = lobby.HasOpponentPlayer;
        ShowOpponent();
    }

    public void ShowCreateLobbyError(MessageBoxDialogViewModel messageBoxInfo) => Navigator.OpenMessageBoxDialog(this, messageBoxInfo);

    public void SetMainPlayerProfile(BrindlePlayerViewModel brindlePlayer) => PlayerPreviewCardViewBinder.Default.Bind(_mainPlayerCard, brindlePlayer);

    public void SetOpponentPlayerProfile(BrindlePlayerViewModel brindlePlayer)
    {
        _opponent = brindlePlayer;
        ShowOpponent();
    }

    /// <summary>
    /// Hands over a whole list, while ShowChatMessage adds a single message. Both end in
    /// ShowLastMessage, which updates the empty hint and scrolls.
    /// </summary>
    public void SetChatMessages(List<ChatMessageViewModel> chatMessages)
    {
        _chatMessagesAdapter.SetChatMessages(chatMessages);
        ShowLastMessage();
    }

    public void ShowChatMessage(ChatMessageViewModel chatMessage)
    {
        _chatMessagesAdapter.AddChatMessage(chatMessage);
        ShowLastMessage();
    }

    public void OpenPlayerCardDialog(bool me) => Navigator.OpenPlayerCardDialog(me);

    public void OpenLobbySettingsDialog(LobbySettingsDialogViewModel lobbySettingsDialogInfo) =>
        Navigator.OpenLobbySettingsDialog(this, lobbySettingsDialogInfo);

    public void ShowInvitationCopied()
    {
        _btnInviteFriend.SetText(StringId.LobbyCopiedText.ToText());
        // Puts the usual label back after two seconds.
        PostDelay(() => _btnInviteFriend.SetText(StringId.LobbyCopyButton.ToText()), SecondsToSayCopied);
    }

    public void OpenGame() => Navigator.OpenGame();

    public void Close() => Navigator.OpenMainMenu(MainMenuPage.Lobby, withStartNewGameOption: false);

    protected override void BindView()
    {
        // The adapter needs the scroll content made by Build, and it must exist before the
        // presenter delivers any chat message.
        _chatMessagesAdapter = new(LobbyChatMessageView.Template, _scrollMessages.Content);
        _btnExitLobby.OnClickListener = _ => Presenter.OnBtnExitLobbyClick();
        _btnGameSettings.OnClickListener = _ => Presenter.OnBtnGameSettingsClick();
        _btnReturnToGame.OnClickListener = _ => Presenter.OnBtnReturnToGameClick();
        _btnInviteFriend.OnClickListener = _ => Presenter.OnBtnInviteClick();
        _btnStartGame.OnClickListener = _ => Presenter.OnBtnStartGameClick();
        _btnReconnect.OnClickListener = _ => Presenter.OnBtnReconnectClick();
        _btnNewLobby.OnClickListener = _ => Presenter.OnBtnNewLobbyClick();
        _mainPlayerCard.OnClickListener = _ => Presenter.OnMainPlayerCardClick();
        _opponentPlayerCard.OnClickListener = _ => Presenter.OnOpponentPlayerCardClick();
        _btnSendMessage.OnClickListener = _ => SubmitMessage();
        _inputMessage.Submitted += SubmitMessage;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The menu pages that led here are dropped from the history, and Close opens the main menu
        // at its lobby page instead of stepping back.
        Navigator.ClearHistory();
        Presenter.AttachView(this);
        // The view is already attached, so the presenter can answer from within this call. Missing
        // arguments are turned into an empty string, which stands for a new room.
        Presenter.OnCreateView(SceneArgs<string>.Read(Args) ?? "");
        Presenter.TrackLobbyOpen();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Only the settings dialog has a result that is passed on. Other dialogs end with the base
        // call.
        if (dialog is LobbySettingsDialogScene settings)
            Presenter.OnLobbySettingsDialogResult(settings.Result);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
        Presenter.End();
    }

    /// <summary>Whoever has left is still known, but his place is free.</summary>
    private void ShowOpponent() => PlayerPreviewCardViewBinder.Default.Bind(_opponentPlayerCard, _hasOpponent ? _opponent : BrindlePlayerViewModel.None);

    private void SubmitMessage()
    {
        // A blank message is neither sent nor cleared, so the field stays as the player left it.
        if (string.IsNullOrWhiteSpace(_inputMessage.Text))
            return;

        // The text is sent before the field is emptied, because both use the same property. The
        // button and the field's own submit come through here.
        Presenter.PostMessage(_inputMessage.Text);
        _inputMessage.Text = "";
    }

    private void ShowLastMessage()
    {
        _chatHint.SetActive(_chatMessagesAdapter.ItemsCount == 0);
        // Scrolling is posted so that it runs after the current call, and the count is read at
        // that moment. With five messages it asks for index 4 of 5, the last one.
        Post(() => _scrollMessages.ScrollTo(_chatMessagesAdapter.ItemsCount, _chatMessagesAdapter.ItemsCount - 1));
    }

    /// <summary>Whose room. Empty for a new one.</summary>
    public sealed class OpenSceneArgs(string? inviteRoomId) : SceneArgs<string>(inviteRoomId);
}
