/*
 * Keeps its own list of messages and passes it whole to the base after each change, which BindView
 * then turns into rows.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Shows what was said, the newest last. A long evening's first words make room for new ones.</summary>
public sealed class ChatMessagesAdapter(Template<LobbyChatMessageView> viewRef, Transform content)
    : BaseListAdapter<LobbyChatMessageView, ChatMessageViewModel>(viewRef, content)
{
    private const int MaxCount = 100;

    private readonly List<ChatMessageViewModel> _messages = [];

    public int ItemsCount => _messages.Count;

    public void SetChatMessages(List<ChatMessageViewModel>? messages)
    {
        // Copies the messages, so the caller's list is left alone; null empties the chat.
        _messages.Clear();
        _messages.AddRange(messages ?? []);
        SetData(_messages);
    }

    public void AddChatMessage(ChatMessageViewModel message)
    {
        // Makes room before adding: with 100 held, the first goes, 99 remain and the new one makes
        // 100 again.
        if (_messages.Count == MaxCount)
            _messages.RemoveAt(0);
        _messages.Add(message);
        SetData(_messages);
    }

    protected override void BindView(int position, LobbyChatMessageView view, ChatMessageViewModel data) =>
        view.SetMessage(data.SenderName, data.Message, data.IsMe);
}
