/*
 * Checks which holiday season is active on a given day and that its gift can be taken once per
 * season. PlayerClock sets the player's day, and Open builds a new repository and model for each
 * question, so a claim has to be stored outside both to be remembered.
 */
using Kestrova.Engine;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Tests.Domain;

public class HolidayTests
{
    /// <summary>
    /// The years do not limit a season, which returns on the same days. Christmas runs across the
    /// new year and overlaps Thanksgiving from December 10 to 12, where December 11 must give
    /// Thanksgiving; Halloween is disabled.
    /// </summary>
    private static readonly List<HolidayEventSettings> s_seasons =
    [
        new(HolidayEventId.Christmas, new(2024, 12, 10), new(2025, 1, 15), Enabled: true),
        new(HolidayEventId.ThanksgivingDay, new(2024, 11, 25), new(2024, 12, 12), Enabled: true),
        new(HolidayEventId.Halloween, new(2024, 10, 25), new(2024, 11, 1), Enabled: false),
    ];

    [Theory]
    [InlineData("2026-12-31", HolidayEventId.Christmas)]
    [InlineData("2027-01-15", HolidayEventId.Christmas)]
    [InlineData("2027-01-16", null)]
    [InlineData("2026-12-11", HolidayEventId.ThanksgivingDay)]
    [InlineData("2026-10-31", null)]
    public void A_season_returns_every_year_on_its_days(string today, HolidayEventId? expected)
    {
        using var host = new HeadlessHost();
        using var clock = new PlayerClock(today);
        Assert.Equal(expected, Open().FindActiveEvent()?.Id);
    }

    /// <summary>
    /// A claim counts for the season it falls in, not for the calendar year: one made on January 5
    /// belongs to the Christmas begun the December before. Nor is it a wait of a full year, as
    /// December 10 to November 25 is only 350 days.
    /// </summary>
    [Theory]
    [InlineData(HolidayEventId.Christmas, "2026-12-20", "2027-01-10", false)]
    [InlineData(HolidayEventId.Christmas, "2026-12-20", "2027-12-15", true)]
    [InlineData(HolidayEventId.Christmas, "2027-01-05", "2027-12-15", true)]
    [InlineData(HolidayEventId.Christmas, "2027-01-05", "2027-01-14", false)]
    // Celebrated for longer than usual.
    [InlineData(HolidayEventId.ThanksgivingDay, "2026-12-10", "2026-12-11", false)]
    [InlineData(HolidayEventId.ThanksgivingDay, "2026-12-10", "2027-11-25", true)]
    public void A_gift_can_be_taken_once_a_season(HolidayEventId season, string taken, string today, bool canTake)
    {
        using var host = new HeadlessHost();
        using var clock = new PlayerClock(taken);
        Assert.True(Open().IsGoodTimeToClaimRewards(season));
        Open().TrackClaimRewardsTime(season);

        clock.Set(today);
        Assert.Equal(canTake, Open().IsGoodTimeToClaimRewards(season));
        Assert.False(Open().IsGoodTimeToClaimRewards(HolidayEventId.Halloween));
    }

    private static HolidayEventsModel Open()
    {
        var repository = new HolidayEventsRepository();
        repository.Initialize(s_seasons);
        return new(repository);
    }
}
