/*
 * Makes a holder for a round's view and leaves the filling of it to the holder's Bind.
 */
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills a list with the rounds of a game.</summary>
public sealed class RoundResultsAdapter(Template<DetailedRoundResultView> template) : RecyclerViewAdapter<RoundResultViewHolder, RoundResultViewModel>
{
    protected override RoundResultViewHolder OnCreateViewHolder(Transform parent)
    {
        var view = CreateView(template, parent);
        // The holder takes the ancestor two levels above the view as well as the view itself, so
        // the template's nesting matters: moving the view up or down a level would hand over
        // another object.
        return new(view.Transform.Parent!.Parent!, view);
    }

    protected override void OnBindViewHolder(RoundResultViewHolder view, int index, RoundResultViewModel data) => view.Bind(data);
}
