/*
 * Shows each ad network as a button with its name, marked when enabled, and reports a tap with
 * that network's model.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Lets testers choose whose ads come.</summary>
public sealed class AdNetworksAdapter(Template<SelectableButtonView> viewRef, Transform content)
    : BaseListAdapter<SelectableButtonView, AdNetworkViewModel>(viewRef, content)
{
    public required Action<AdNetworkViewModel> OnClickListener { get; init; }

    protected override void BindView(int position, SelectableButtonView view, AdNetworkViewModel data)
    {
        view.SetText(data.Name);
        view.SetSelected(data.IsEnabled);
        // Replaces the former handler, so a view bound again reports its new network and not the
        // old one.
        view.OnClickListener = _ => OnClickListener(data);
    }
}
