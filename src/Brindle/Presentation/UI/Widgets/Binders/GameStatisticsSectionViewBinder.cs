using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IGameStatisticsSectionViewBinder
{
    void Bind(GameStatisticsSectionView view, GameStatisticsViewModel? data);
}

/// <summary>Fills a section with a game's figures, or hides it when there are none.</summary>
public sealed class GameStatisticsSectionViewBinder : IGameStatisticsSectionViewBinder
{
    private static readonly StatisticsVariant[] s_order =
        [StatisticsVariant.Overview, StatisticsVariant.AllFives, StatisticsVariant.Draw, StatisticsVariant.Block];

    public static IGameStatisticsSectionViewBinder Default => field ??= new GameStatisticsSectionViewBinder();

    /// <summary>Fills a profile's sections: all games first, then All Fives, Draw and Block.</summary>
    public static void BindAll(GameStatisticsSectionView[] sections, List<GameStatisticsViewModel>? statistics)
    {
        for (var i = 0; i < sections.Length; i++)
            Default.Bind(sections[i], statistics?.Find(item => item.Variant == s_order[i]));
    }

    public void Bind(GameStatisticsSectionView view, GameStatisticsViewModel? data)
    {
        view.Object.SetActive(data is not null);
        if (data is null)
            return;

        view.SetValues(GameStatisticsRowsMapper.Default.Map(data));
        view.SetHeader(data.Header);
    }
}
