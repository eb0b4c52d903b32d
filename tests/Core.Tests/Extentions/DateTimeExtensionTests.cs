/*
 * Checks the conversion of Unix seconds and the written forms of remaining times and months. The
 * texts need a HeadlessHost, and their expected units are looked up in the active language instead
 * of being spelled out. The month test swaps in a small language of its own and puts the real
 * store back afterwards.
 */
using Kestrova.Core.Extentions;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Extentions;

public sealed class DateTimeExtensionTests
{
    [Theory]
    [InlineData(0, "1970-01-01")]
    [InlineData(86400, "1970-01-02")]
    [InlineData(-86400, "1969-12-31")]
    public void Unix_seconds_and_dates_convert_both_ways(long seconds, string date)
    {
        Assert.Equal(DateTime.Parse(date), seconds.ToDateTime());
        // The extra millisecond points away from zero and must be cut off: -86400.001 s becomes
        // -86400, where rounding down would give -86401. The kind is set to Local to show that the
        // clock time is taken as it stands.
        Assert.Equal(seconds, DateTime.SpecifyKind(seconds.ToDateTime().AddMilliseconds(seconds < 0 ? -1 : 1), DateTimeKind.Local).ToUnixTimestamp());
    }

    [Theory]
    [InlineData("0:00:00.5", "", "")]
    [InlineData("0:00:45", "0:45", "0{m} 45{s}")]
    [InlineData("0:05:03", "5:03", "5{m} 03{s}")]
    [InlineData("1:05:03", "1:05:03", "1{h} 05{m} 03{s}")]
    [InlineData("1.00:00:00", "24:00:00", "24{h} 00{m} 00{s}")]
    [InlineData("1.06:00:00", "1{d} 6{h}", "1{d} 6{h}")]
    public void A_remaining_time_is_written_plainly_or_with_its_units(string span, string plain, string localized)
    {
        using var host = new HeadlessHost();

        Assert.Equal(WithUnits(plain), TimeSpan.Parse(span).ConvertToRemainTimeString(localized: false));
        Assert.Equal(WithUnits(localized), TimeSpan.Parse(span).ConvertToRemainTimeString(localized: true));

        static string WithUnits(string text) => text
            .Replace("{d}", StringId.aDay.ToText()).Replace("{h}", StringId.aHour.ToText())
            .Replace("{m}", StringId.aMin.ToText()).Replace("{s}", StringId.aSec.ToText());
    }

    [Fact]
    public void Months_take_the_form_and_the_place_that_the_language_gives_them()
    {
        using var host = new HeadlessHost();
        // Fetched before Speak replaces the registered store, so that the finally block can
        // restore it.
        var real = StringsStore.Instance;
        Speak(new Localization
        {
            HumanLanguage = "Polski",
            Language = SystemLanguage.English,
            Strings =
            [
                new(StringId.MayMonth, "Maj"), new(StringId.MayMonthWithDay, "maja"),
                new(StringId.YearMonthFormat, "[Month] [Year]"), new(StringId.DayMonthFormat, "[d] [M]"),
            ],
        });
        try
        {
            var day = new DateTime(2024, 5, 9);
            // A month on its own takes the plain form, "Maj", and next to a day the other one,
            // "maja"; the format strings decide the order.
            Assert.Equal(("Maj", "Maj 2024", "9 maja"), (day.ToStringMonth(), day.ToStringYearWithMonth(), day.ToStringDayWithMonth()));
        }
        finally
        {
            Resources.Register(StringsStore.AssetPath, () => real);
            LocalizationSystem.Destroy();
        }

        static void Speak(Localization language)
        {
            Resources.Register(StringsStore.AssetPath, () => new StringsStore(language, [language]));
            // The current system is dropped after the new store is registered, so that the next
            // text is read from that store.
            LocalizationSystem.Destroy();
        }
    }
}
