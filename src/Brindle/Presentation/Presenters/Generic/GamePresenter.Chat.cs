/*
 * Handles the chat beside the game: opening and closing the panel, sending three kinds of messages
 * and showing those received. Whether the panel is open is kept in the local game model;
 * SetChatOpen writes it there, and ShowChatPanel, subscribed in MirrorTable, brings it to the
 * view. What is sent goes to the chat model, and the player preferences remember whether the
 * player has ever written or seen the hint.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>What the players say to each other.</summary>
public sealed partial class GamePresenter
{
    private readonly IChatPanelOpenHandlerFunction _chatPanelOpenHandlerFunction = ChatPanelOpenHandlerFunction.Default;
    private readonly IChatPanelSendHandlerFunction _chatPanelSendHandlerFunction = ChatPanelSendHandlerFunction.Default;

    public void OnBtnOpenChatClick()
    {
        SetChatOpen(true);
        _view?.HideStartChattingHint();
    }

    public void OnBtnCloseChatClick() => SetChatOpen(false);

    public void OnStartChattingHintClick() => _view?.HideStartChattingHint();

    /// <summary>
    /// The id serves twice, as the message and as what is reported; a custom message reports an
    /// empty string instead.
    /// </summary>
    public void OnEmojiMessageClick(EmojiMessageViewModel emojiMessage) => SendMessage(ChatMessageType.Emoji, emojiMessage.Id, emojiMessage.Id);

    public void OnLocalizedMessageClick(LocalizedMessageViewModel localizedMessage) =>
        SendMessage(ChatMessageType.Localized, localizedMessage.Id, localizedMessage.Id);

    public void OnSubmitCustomMessage(string message) => SendMessage(ChatMessageType.Custom, message, reported: "");

    /// <param name="reported">What players write themselves is nobody else's business.</param>
    private void SendMessage(ChatMessageType type, string message, string reported)
    {
        _model.Chat.SendMessage(type, message);
        // Ends the need for the hint: OnReceiveChatMessage does not offer it to someone who has
        // written already.
        _model.PlayerPrefs.HasSentMessages = true;
        _chatPanelSendHandlerFunction.Execute(type, reported);
        SetChatOpen(false);
    }

    private void SetChatOpen(bool open)
    {
        // Panel and button exclude each other, so both are set here together: an open panel hides
        // the button, a closed one brings it back.
        Local.SetChatPannelVisible(open);
        Local.SetChatOpenBtnVisible(!open);
    }

    private void ShowChatPanel()
    {
        _view?.SetChatPannelVisible(Local.IsChatPannelVisible);
        // The open handler hangs on the model's change and not on the click, so it also runs when
        // something else opens the panel.
        if (Local.IsChatPannelVisible)
            _chatPanelOpenHandlerFunction.Execute();
    }

    private void OnEmojiMessagesChanged(List<EmojiMessage> messages) =>
        _view?.SetChatEmojiMessages(messages.ConvertAll(EmojiMessageViewModelMapper.Default.Map));

    private void OnLocalizedMessagesChanged(List<LocalizedMessage> messages) =>
        _view?.SetChatLocalizedMessages(messages.ConvertAll(LocalizedMessageViewModelMapper.Default.Map));

    /// <summary>A game goes on without its chat.</summary>
    private async void LoadChat()
    {
        try
        {
            await _model.Chat.Initialize();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void OnReceiveChatMessage(OnReceiveChatMessageEventsArgs args)
    {
        var message = ChatMessageViewModelMapper.Default.Map(args, _model.Chat);
        // A message of the player's own is shown on his side and never leads to the hint.
        if (args.Sender.IsMe)
        {
            _view?.ShowMainPlayerChatMessage(message);
            return;
        }

        _view?.ShowOpponentPlayerChatMessage(message);
        // The hint comes at an opponent's message, to a player who has neither written nor seen
        // it. Without a view the method stops before the flag is set, so the hint is not used up
        // unseen.
        if (_view is null || _model.PlayerPrefs.HasSentMessages || _model.PlayerPrefs.IsUserSeenStartChattingHint)
            return;

        _model.PlayerPrefs.IsUserSeenStartChattingHint = true;
        _view.ShowStartChattingHint();
    }
}
