using Kestrova.Engine;

namespace Kestrova.Common.Domain.Entities;

/// <summary>A small game beside the table: when it can be played again, what that costs, and what it may bring.</summary>
public sealed class MiniGame(MiniGameId id, DateTime availableAt, List<ItemPayment> payments, List<MiniGamePrize> prizes)
{
    public static MiniGame None => new(MiniGameId.Undefined, DateTime.MinValue, [], []) { IsNone = true };

    public MiniGameId Id { get; } = id;

    public DateTime AvailableAt { get; } = availableAt;

    public List<ItemPayment> Payments { get; } = payments;

    public List<MiniGamePrize> Prizes { get; } = prizes;

    public bool IsNone { get; set; }

    public bool IsAvailableToPlay => WallClock.UtcNow > AvailableAt;

    public bool HasPrizes => Prizes is { Count: > 0 };

    public bool HasPayment => Payments is { Count: > 0 };

    /// <summary>The largest prize in that currency; the first of several.</summary>
    public MiniGamePrize? GetMaxPrize(CurrencyId currencyId) =>
        Prizes?.Where(prize => prize.Currency == currencyId).MaxBy(static prize => prize.Amount);
}
