/*
 * Checks that a Bundle returns stored values by case-sensitive key and falls back to the default
 * only when the key is missing, not when it holds null.
 */
namespace Kestrova.Core.Tests;

public sealed class BundleTests
{
    [Fact]
    public void Values_come_back_typed_and_a_wrong_type_is_an_error()
    {
        var bundle = new Bundle(new Dictionary<string, object?> { ["day"] = DayOfWeek.Friday, ["none"] = null });
        bundle.Set("flag", true);
        bundle.GetRawData()["number"] = 1;

        Assert.True(bundle.Get("flag", false));
        Assert.False(bundle.Get("Flag", false));
        Assert.Equal(DayOfWeek.Friday, bundle.Get("day", DayOfWeek.Monday));
        Assert.Null(bundle.Get("none", "default"));
        Assert.Throws<InvalidCastException>(() => bundle.Get("number", false));
        // Unboxing demands the exact type, so a boxed int is refused as a long, and null as an
        // int.
        Assert.Throws<InvalidCastException>(() => bundle.Get("number", 1L));
        Assert.Throws<NullReferenceException>(() => bundle.Get("none", 1));
    }
}
