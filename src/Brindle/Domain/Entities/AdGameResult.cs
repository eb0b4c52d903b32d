namespace Kestrova.Common.Domain.Entities;

/// <summary>The cards of the game after an ad, and the one that was drawn.</summary>
public sealed class AdGameResult(List<MiniGamePrize>? prizes, int selectedPrizeIndex)
{
    public List<MiniGamePrize>? Prizes { get; } = prizes;

    public int SelectedPrizeIndex { get; } = selectedPrizeIndex;

    public static AdGameResult Empty => new(null, 0);

    public bool IsEmpty => Prizes is not { Count: > 0 };

    /// <summary>Only where there are prizes.</summary>
    public MiniGamePrize SelectedPrize => Prizes![SelectedPrizeIndex];
}
