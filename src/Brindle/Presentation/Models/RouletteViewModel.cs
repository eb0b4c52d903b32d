namespace Kestrova.Common.Presentation.Models;

/// <summary>The wheel as it is to be shown.</summary>
public sealed class RouletteViewModel
{
    public static RouletteViewModel None { get; } = new() { IsNone = true };

    public bool IsNone { get; private init; }

    /// <summary>In the order in which they stand on the wheel.</summary>
    public List<RoulettePrizeViewModel> Prizes { get; init; } = [];

    /// <summary>The one that was won last.</summary>
    public RoulettePrizeViewModel ActivePrize { get; init; } = RoulettePrizeViewModel.None;
}
