using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IStatisticsOverviewViewBinder
{
    void Bind(PlayerStatisticsOverviewView view, GameStatisticsViewModel? data);
}

/// <summary>Shows how often a player played, won and lost. While that is unknown the figures stay as they were.</summary>
public sealed class StatisticsOverviewViewBinder : IStatisticsOverviewViewBinder
{
    public static IStatisticsOverviewViewBinder Default => field ??= new StatisticsOverviewViewBinder();

    public void Bind(PlayerStatisticsOverviewView view, GameStatisticsViewModel? data)
    {
        if (data is null)
            return;

        view.SetSection(0, StringId.StatsGames, data.GamesPlayed.ToReadableNumber());
        view.SetSection(1, StringId.StatsWon, data.GamesWon.ToReadableNumber());
        view.SetSection(2, StringId.StatsLost, data.GamesLost.ToReadableNumber());
    }
}
