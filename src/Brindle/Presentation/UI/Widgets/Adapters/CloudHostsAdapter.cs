/*
 * Shows each server as a button with its name, marked when active, and reports a tap with its
 * model; the mark follows the data, not the tap.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Lets testers choose the server.</summary>
public sealed class CloudHostsAdapter(Template<SelectableButtonView> viewRef, Transform content)
    : BaseListAdapter<SelectableButtonView, CloudHostViewModel>(viewRef, content)
{
    public required Action<CloudHostViewModel> OnClickListener { get; init; }

    protected override void BindView(int position, SelectableButtonView view, CloudHostViewModel data)
    {
        view.SetText(data.Name);
        view.SetSelected(data.IsActive);
        // Captures this row's model, so the listener need not look it up by position.
        view.OnClickListener = _ => OnClickListener(data);
    }
}
