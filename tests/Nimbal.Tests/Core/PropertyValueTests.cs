/*
 * Checks how property values are turned into text for the database, read back, sorted, and merged
 * with the values a game reports. The serializer and deserializer must agree whatever the current
 * culture is, and PropertyValueEditor must keep to one type per operation.
 */
using System.Globalization;
using System.Numerics;
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Tests.Core;

public sealed class PropertyValueTests
{
    /// <summary>
    /// Covers int, long, BigInteger beyond the range of long, double and text, including both signs
    /// and the outer limits.
    /// </summary>
    public static TheoryData<object> Values => [0, 42, int.MinValue, long.MaxValue, BigInteger.Pow(10, 40), 2.5, -0.12345, "text"];

    [Theory]
    [MemberData(nameof(Values))]
    public void A_stored_value_reads_back_in_every_language(object value)
    {
        var original = new PropertyValue(value);
        var languages = new[] { "en-US", "de-DE", "ru-RU" }.Select(CultureInfo.GetCultureInfo).ToList();
        // The culture belongs to the running thread, so it is put back at the end, or later tests
        // would inherit it.
        var before = CultureInfo.CurrentCulture;
        try
        {
            // Each language reads what each one wrote. German and Russian use a decimal comma, so
            // a culture-bound -0.12345 would not survive the change of language.
            foreach (var writer in languages)
            {
                CultureInfo.CurrentCulture = writer;
                var text = new PropertyValueToEntryValueSerializer().Serialize(original);
                foreach (var reader in languages)
                {
                    CultureInfo.CurrentCulture = reader;
                    Assert.Equal(original, new EntryValueDeserializer().Deserialize(text, original.Type));
                }
            }
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }

    [Fact]
    public void Stored_numbers_sort_as_texts()
    {
        var texts = new[] { 0, 9, 10, 1_000_000 }.Select(number => new PropertyValueToEntryValueSerializer().Serialize(new(number))).ToList();
        // Equal length lets texts sort like numbers; without padding, "10" would come before "9".
        Assert.All(texts, text => Assert.Equal(56, text.Length));
        Assert.Equal(texts, texts.Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// Sum wraps around on overflow, so int.MaxValue plus 1 gives int.MinValue. Min takes 0 as "no
    /// value yet" on either side, so 0 and 7 give 7 in both orders.
    /// </summary>
    [Theory]
    [InlineData(GamePropertyUpdateMethod.Sum, 5, 3, 8)]
    [InlineData(GamePropertyUpdateMethod.Sum, int.MaxValue, 1, int.MinValue)]
    [InlineData(GamePropertyUpdateMethod.Max, 5, 3, 5)]
    [InlineData(GamePropertyUpdateMethod.Min, 5, 3, 3)]
    [InlineData(GamePropertyUpdateMethod.Min, 0, 7, 7)]
    [InlineData(GamePropertyUpdateMethod.Min, 7, 0, 7)]
    [InlineData(GamePropertyUpdateMethod.Last, 5, 3, 3)]
    public void A_game_changes_the_stored_value_in_its_own_way(GamePropertyUpdateMethod method, int stored, int delta, int result) =>
        Assert.Equal(new PropertyValue(result), PropertyValueEditor.Update(new(stored), new(delta), method));

    [Fact]
    public void Values_of_different_types_do_not_mix()
    {
        // Even 1 and 1L do not mix, in sums or in comparisons, and texts cannot be summed at all.
        Assert.Contains("Type mismatch", Assert.ThrowsAny<Exception>(() => PropertyValueEditor.Sum(new(1), new(1L))).Message);
        Assert.ThrowsAny<Exception>(() => new PropertyValue(1).CompareTo(new(1L)));
        Assert.Throws<NotImplementedException>(() => PropertyValueEditor.Sum(new("a"), new("b")));
    }
}
