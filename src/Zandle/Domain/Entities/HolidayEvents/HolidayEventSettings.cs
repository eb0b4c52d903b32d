namespace Kestrova.Zandle.Domain.Entities.HolidayEvents;

/// <summary>When a season is celebrated this year. Only month and day of its dates count.</summary>
public sealed record HolidayEventSettings(HolidayEventId Id, DateTime StartDate, DateTime EndDate, bool Enabled);
