/*
 * Shows each phrase by passing its message to the view as localized text, and reports a tap with
 * the phrase's model.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills the chat panel with phrases.</summary>
public sealed class LocalizedMessagesAdapter(Template<LocalizedMessageView> template, Transform container)
    : BaseListAdapter<LocalizedMessageView, LocalizedMessageViewModel>(template, container)
{
    public Action<LocalizedMessageViewModel>? OnClickListener { get; set; }

    protected override void BindView(int position, LocalizedMessageView view, LocalizedMessageViewModel data)
    {
        view.SetLocalizedText(data.Message);
        // Looks up the listener at the tap, so replacing it takes effect at once without binding
        // again.
        view.OnClickListener = _ => OnClickListener?.Invoke(data);
    }
}
