/*
 * Ties the availability of one hint to its balance. Spending, adding and refilling by ad all end
 * in SetBalance, which recomputes the state so that the two stay in step.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Counts the uses left of one kind of help and says whether it can be used.</summary>
public sealed class GameHintAccountant : ICloneable
{
    private readonly GameHintAvailabilityState _onZeroState;

    /// <summary>
    /// Sets no balance and computes no state: Availability reads Unavailable until SetBalance or
    /// InvalidateState runs.
    /// </summary>
    public GameHintAccountant(GameHintAvailabilityState onZeroState) => _onZeroState = onZeroState;

    public GameHintAccountant(GameHintAccountant other)
    {
        _onZeroState = other._onZeroState;
        Availability = other.Availability;
        Balance = other.Balance;
        AdFillCount = other.AdFillCount;
    }

    public GameHintAvailabilityState Availability { get; private set; }

    public int Balance { get; private set; }

    /// <summary>Uses that one watched ad adds.</summary>
    public int AdFillCount { get; private set; }

    public GameHintAccountant Clone() => new(this);

    public void SetBalance(int value)
    {
        // Spending past the balance stops at zero: 2 with a delta of -3 gives 0, and the state
        // becomes _onZeroState.
        Balance = Math.Max(0, value);
        InvalidateState();
    }

    public void Add(int delta) => SetBalance(Balance + delta);

    public void FillBalanceByAd() => Add(AdFillCount);

    public void SetAdFillCount(int adFillCount) => AdFillCount = adFillCount;

    public void InvalidateState() => Availability = Balance != 0 ? GameHintAvailabilityState.Available : _onZeroState;

    object ICloneable.Clone() => Clone();
}
