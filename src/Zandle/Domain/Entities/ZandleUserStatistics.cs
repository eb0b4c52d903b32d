namespace Kestrova.Zandle.Domain.Entities;

/// <summary>A player's totals over all games and of the classic one.</summary>
public sealed record ZandleUserStatistics(ZandleGameStatistics Summary, ZandleGameStatistics Classic)
{
    public static ZandleUserStatistics Empty => new(ZandleGameStatistics.Empty, ZandleGameStatistics.Empty);
}
