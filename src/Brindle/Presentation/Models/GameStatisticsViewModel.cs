using Kestrova.Core.Chronos;

namespace Kestrova.Common.Presentation.Models;

/// <summary>One section of a player's statistics.</summary>
public sealed record GameStatisticsViewModel(
    StatisticsVariant Variant,
    string Header,
    int GamesPlayed,
    int GamesWon,
    int GamesLost,
    int RoundsPlayed,
    int RoundsWon,
    int RoundsLost,
    int TotalScore,
    BeautifulTimeSpan TimeInGame);
