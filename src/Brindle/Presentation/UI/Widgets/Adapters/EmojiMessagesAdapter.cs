/*
 * Shows each emoji on a view of its own and passes its model to the listener when tapped.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills the chat panel with emoji.</summary>
public sealed class EmojiMessagesAdapter(Template<EmojiMessageView> template, Transform container)
    : BaseListAdapter<EmojiMessageView, EmojiMessageViewModel>(template, container)
{
    public Action<EmojiMessageViewModel>? OnClickListener { get; set; }

    protected override void BindView(int position, EmojiMessageView view, EmojiMessageViewModel data)
    {
        view.SetEmoji(data.Emoji);
        // Reads the listener at the tap, so it may be set after binding; while it is null, taps do
        // nothing.
        view.OnClickListener = _ => OnClickListener?.Invoke(data);
    }
}
