using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>A row that shows one of the rounds.</summary>
/// <param name="row">The card, whose child is the view.</param>
public sealed class RoundResultViewHolder(Transform row, DetailedRoundResultView view) : ViewHolder(row.Object.Get<Panel>()!)
{
    public void Bind(RoundResultViewModel round)
    {
        view.SetTitle(round.Title.ToUpperInvariant());
        view.LeftPlayer.SetValues(round.MainPlayer.HandScore, round.MainPlayer.RoundScore, round.MainPlayer.TotalScore);
        view.RightPlayer.SetValues(round.OpponentPlayer.HandScore, round.OpponentPlayer.RoundScore, round.OpponentPlayer.TotalScore);
    }
}
