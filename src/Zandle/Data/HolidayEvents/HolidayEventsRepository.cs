/*
 * Decides which holiday event is on and remembers when an event's gift was last taken. Initialize
 * keeps the configured seasons, picks one event from the fixed list and announces the choice;
 * FindActiveEvent then returns that answer without looking at the clock again, and null before the
 * first Initialize. Claim times take a separate path, straight to and from Preferences, and do not
 * depend on Initialize.
 */
using System.Text.Json;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Data.HolidayEvents;

/// <inheritdoc />
public sealed class HolidayEventsRepository : IHolidayEventsRepository
{
    private const string SavePrefsKey = "ks-d-d-r-holiday-events-save";

    /// <summary>When several are on at once, the first one wins. The configuration says when that is.</summary>
    private static readonly HolidayEvent[] s_events =
    [
        new(HolidayEventId.Halloween, string.Empty, [new(ZandleCurrencyId.Lightbulbs, 5)]),
        new(HolidayEventId.ThanksgivingDay, string.Empty, [new(ZandleCurrencyId.Lightbulbs, 3)]),
        new(HolidayEventId.Christmas, "Christmas", [new(ZandleCurrencyId.Lightbulbs, 5)]),
    ];

    private List<HolidayEventSettings> _settings = [];
    private HolidayEvent? _activeEvent;

    public event EventHandler? ActiveEventChanged;

    public void Initialize(List<HolidayEventSettings> settings)
    {
        // The copy shields the seasons from later changes to the caller's list. It must be in
        // place before the event is chosen, because AsCelebrated reads it.
        _settings = [.. settings];
        _activeEvent = s_events.Select(AsCelebrated).FirstOrDefault(static celebrated => celebrated is not null);
        // Raised after the choice is stored, so a handler that calls FindActiveEvent sees the new
        // one. It is raised even when the choice stays the same.
        ActiveEventChanged?.Invoke(this, EventArgs.Empty);
    }

    public HolidayEvent? FindActiveEvent() => _activeEvent;

    /// <summary>
    /// Gives 0 when no claim is stored. Claims are found by the number behind the enum member, so
    /// renumbering HolidayEventId would attach old claims to other events.
    /// </summary>
    public long GetLastClaimRewardsTime(HolidayEventId eventId) =>
        ReadClaims().Find(claim => claim.HolidayEventId == (int)eventId)?.LastClaimRewardsTime ?? 0;

    public void SetLastClaimRewardsTime(HolidayEventId eventId, long time)
    {
        var claims = ReadClaims();
        var claim = new SerializableHolidayEvent((int)eventId, time);
        // Replaces the first claim with this id, the same one that GetLastClaimRewardsTime finds;
        // only an event without a claim adds an entry.
        if (claims.FindIndex(known => known.HolidayEventId == (int)eventId) is var at and >= 0)
            claims[at] = claim;
        else
            claims.Add(claim);
        Preferences.SetString(SavePrefsKey, JsonSerializer.Serialize(new(claims), HolidayEventsJson.Default.SerializableHolidayEventsSave));
    }

    private static List<SerializableHolidayEvent> ReadClaims() => Preferences.GetString(SavePrefsKey) is { Length: > 0 } json
        ? JsonSerializer.Deserialize(json, HolidayEventsJson.Default.SerializableHolidayEventsSave)?.Events ?? []
        : [];

    private static (int Month, int Day) DayOf(DateTime date) => (date.Month, date.Day);

    /// <summary>The event with the days on which it is celebrated this year; none when today is not one of them.</summary>
    private HolidayEvent? AsCelebrated(HolidayEvent holidayEvent) =>
        _settings.Find(settings => settings.Id == holidayEvent.Id) is { Enabled: true } season && IsNow(season)
            ? holidayEvent with { StartTime = season.StartDate, EndTime = season.EndDate }
            : null;

    /// <summary>
    /// Compares month and day without the year, with the first and last day included. For 20
    /// December to 5 January, 2 January passes because the season is not over, while 10 January
    /// fails both tests.
    /// </summary>
    private bool IsNow(HolidayEventSettings season)
    {
        var today = DayOf(WallClock.Now);
        var (start, end) = (DayOf(season.StartDate), DayOf(season.EndDate));
        var (hasBegun, isNotOver) = (today.CompareTo(start) >= 0, today.CompareTo(end) <= 0);
        // A season that ends before its start goes on into the next year.
        return end.CompareTo(start) > 0 ? hasBegun && isNotOver : hasBegun || isNotOver;
    }
}
