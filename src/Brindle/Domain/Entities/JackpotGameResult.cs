namespace Kestrova.Common.Domain.Entities;

/// <summary>The slots of the jackpot, and the one that was hit.</summary>
public sealed class JackpotGameResult(List<MiniGamePrize>? prizes, int selectedPrizeIndex, bool jackpotWinner)
{
    public List<MiniGamePrize>? Prizes { get; } = prizes;

    public int SelectedPrizeIndex { get; } = selectedPrizeIndex;

    public bool JackpotWinner { get; } = jackpotWinner;

    public static JackpotGameResult Empty => new(null, 0, false);

    public bool IsEmpty => Prizes is not { Count: > 0 };

    /// <summary>Only where there are prizes.</summary>
    public MiniGamePrize SelectedPrize => Prizes![SelectedPrizeIndex];
}
