/*
 * Shows each winning score as a button with its name, marked when selected, and reports a tap with
 * its model.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Offers the points that may win at a private table.</summary>
public sealed class LobbyWinScoresAdapter(Template<SelectableButtonView> viewRef, Transform content)
    : BaseListAdapter<SelectableButtonView, SelectableLobbyWinScoreViewModel>(viewRef, content)
{
    public required Action<SelectableLobbyWinScoreViewModel> OnClickListener { get; init; }

    protected override void BindView(int position, SelectableButtonView view, SelectableLobbyWinScoreViewModel data)
    {
        view.SetText(data.WinScore.Name);
        view.SetSelected(data.IsSelected);
        // Needs no null check, as the listener is required when the adapter is made and cannot be
        // replaced afterwards.
        view.OnClickListener = _ => OnClickListener(data);
    }
}
