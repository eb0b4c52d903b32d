/*
 * Holds what a small game costs, what it wins and when it opens; the flags are worked out anew at
 * each read.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.Models;

/// <summary>A small game as its card shows it.</summary>
public sealed class MiniGameViewModel
{
    public MiniGameId Id { get; set; }

    /// <summary>In universal time.</summary>
    public DateTime AvailableAt { get; set; }

    public List<PrizeViewModel> Prizes { get; set; } = [];

    public List<PaymentViewModel> Payments { get; set; } = [];

    public bool HasPayments => Payments is { Count: > 0 };

    public bool HasPrizes => Prizes is { Count: > 0 };

    /// <summary>
    /// Open from the very instant of AvailableAt, not only after it.
    /// </summary>
    public bool IsAvailable => WallClock.UtcNow >= AvailableAt;
}
