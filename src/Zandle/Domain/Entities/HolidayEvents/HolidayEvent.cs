namespace Kestrova.Zandle.Domain.Entities.HolidayEvents;

/// <summary>One season of the year. Only month and day of its dates count; those of the active season are the celebrated ones.</summary>
/// <param name="PlaylistName">The season's music; empty keeps the usual one.</param>
/// <param name="WalletRewards">The gift, once a season.</param>
public sealed record HolidayEvent(
    HolidayEventId Id, DateTime StartTime, DateTime EndTime, string PlaylistName, IReadOnlyList<WalletReward> WalletRewards);
