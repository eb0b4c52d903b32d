/*
 * Checks how a time span is written, with colons or with named units, and how a zero part borrows
 * from the larger one.
 */
using Kestrova.Core.Chronos;

namespace Kestrova.Core.Tests.Chronos;

public sealed class BeautifulTimeSpanTests
{
    [Theory]
    [InlineData("0:00:00", "00:00")]
    [InlineData("0:05:03", "05:03")]
    [InlineData("1:02:03", "1:02:03")]
    [InlineData("2.3:04:05", "2:3:04:05")]
    [InlineData("1:00:00", "59:59")]
    [InlineData("1.0:00:00", "23:59:59")]
    [InlineData("0:02:00", "01:59")]
    [InlineData("1:00:30", "60:30")]
    public void A_zero_borrows_from_the_part_above(string span, string shown) =>
        Assert.Equal(shown, new BeautifulTimeSpan(TimeSpan.Parse(span)).ToString());

    [Fact]
    public void Units_are_named_and_left_out_as_asked()
    {
        var span = new BeautifulTimeSpan(new TimeSpan(2, 3, 4, 5));

        Assert.Equal("2d 3h 04m", span.ToString(" ", includeSeconds: false, includeHours: true, "d", "h", "m", "s"));
        Assert.Equal(new TimeSpan(2, 3, 4, 5), span.Duration);
        Assert.True(new BeautifulTimeSpan().IsEmpty);
    }
}
