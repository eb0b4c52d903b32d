namespace Kestrova.Zandle.Domain.Entities.HolidayEvents;

/// <summary>One season of the year.</summary>
/// <param name="PlaylistName">The season's music; empty keeps the usual one.</param>
/// <param name="WalletRewards">The gift, once a season.</param>
public sealed record HolidayEvent(HolidayEventId Id, string PlaylistName, IReadOnlyList<WalletReward> WalletRewards)
{
    /// <summary>Its first day, known of the active season. Only month and day count, here and at its end.</summary>
    public DateTime StartTime { get; init; }

    public DateTime EndTime { get; init; }
}
