/*
 * Checks how PlayerPrefsPlus turns numbers and lists into the text that Preferences stores, by
 * writing through one of the two and reading through the other. The tests share one key, which
 * Dispose deletes after each case, so the next one starts with nothing stored.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Tests;

public sealed class PlayerPrefsPlusTests : IDisposable
{
    private const string Key = "test-player-prefs-plus";

    public void Dispose() => Preferences.Delete(Key);

    [Theory]
    [InlineData("-7", -7)]
    [InlineData("12a", 0)]
    [InlineData("9223372036854775807", long.MaxValue)]
    public void A_long_is_its_decimal_text(string stored, long expected)
    {
        // With nothing stored the caller's default comes back; stored text that is no number, such
        // as "12a", gives 0 instead.
        Assert.Equal(42, PlayerPrefsPlus.GetLong(Key, 42));
        Preferences.SetString(Key, stored);
        Assert.Equal(expected, PlayerPrefsPlus.GetLong(Key, 42));
    }

    [Fact]
    public void Collections_keep_order_and_duplicates_and_read_as_none_when_empty()
    {
        PlayerPrefsPlus.SetIntArray(Key, [3, 1, 3]);
        Assert.Equal("3|1|3|", Preferences.GetString(Key));
        PlayerPrefsPlus.AppendInt(Key, 4);
        Assert.Equal([3, 1, 3, 4], PlayerPrefsPlus.GetIntList(Key)!);
        Assert.Equal([1, 3, 4], PlayerPrefsPlus.GetIntSet(Key)!.Order());

        // An empty piece is skipped and an unreadable one becomes 0.
        Preferences.SetString(Key, "5||x|");
        Assert.Equal([5, 0], PlayerPrefsPlus.GetLongList(Key)!);

        PlayerPrefsPlus.SetArray(Key, ["a", null, "b"]);
        Assert.Equal(["a", "b"], PlayerPrefsPlus.GetStringList(Key)!);
        PlayerPrefsPlus.SetIntArray(Key, []);
        Assert.Null(PlayerPrefsPlus.GetIntList(Key));
        PlayerPrefsPlus.SetArray<string>(Key, null);
        Assert.False(Preferences.HasKey(Key));
    }
}
