/*
 * Turns one season's record from the cloud into the settings that HolidayEventsRepository matches
 * against its events, with both dates converted and the name resolved to an id.
 */
using Kestrova.Core.Extentions;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Data.HolidayEvents;

/// <summary>Reads a season's dates.</summary>
public interface IHolidayEventSettingsMapper
{
    HolidayEventSettings Map(SerializableHolidayEventSettings settings);
}

/// <inheritdoc />
public sealed class HolidayEventSettingsMapper : IHolidayEventSettingsMapper
{
    public HolidayEventSettings Map(SerializableHolidayEventSettings settings) =>
        new(Map(settings.HolidayEventId), settings.StartDate.ToDateTime(), settings.EndDate.ToDateTime(), settings.Enabled);

    /// <summary>
    /// Names match exactly, including case. A null or unknown name becomes None, which no event in
    /// HolidayEventsRepository carries, so such a season is kept but never celebrated.
    /// </summary>
    private static HolidayEventId Map(string? id) => id switch
    {
        "halloween" => HolidayEventId.Halloween,
        "thanksgiving_day" => HolidayEventId.ThanksgivingDay,
        "new_year" => HolidayEventId.Christmas,
        _ => HolidayEventId.None,
    };
}
