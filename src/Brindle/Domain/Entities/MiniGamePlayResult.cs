namespace Kestrova.Common.Domain.Entities;

/// <summary>How a small game ended.</summary>
public sealed class MiniGamePlayResult(OperationResult result, CurrencyId addedCurrency, int amount)
{
    public OperationResult Result { get; } = result;

    public CurrencyId AddedCurrency { get; } = addedCurrency;

    public int Amount { get; } = amount;

    /// <summary>What came besides, whatever was drawn.</summary>
    public CurrencyAmount? Extra { get; init; }

    public bool IsSuccess => Result == OperationResult.Success;
}
