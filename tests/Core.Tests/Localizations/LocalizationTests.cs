/*
 * Checks the text tables of all languages against the list of text ids, and then how the active
 * language shapes labels, numbers and dates. The table tests run once for each language found in
 * StringsStore, so a new table is covered without further work. The others go through the
 * LocalizationSystem singleton, which is why the constructor sets English before every test. Speak
 * switches the language directly, while SetLanguage is the call whose choice must be remembered.
 */
using System.Text.RegularExpressions;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Localizations;

public sealed partial class LocalizationTests : IDisposable
{
    /// <summary>
    /// Created before the constructor body runs, so the localization system already has a host when
    /// English is set.
    /// </summary>
    private readonly HeadlessHost _host = new();

    public LocalizationTests() => Speak(SystemLanguage.English);

    public static TheoryData<SystemLanguage> Languages => [.. StringsStore.Instance.Localizations.Select(static table => table.Language)];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_number_of_every_text_follows_from_its_name() =>
        Assert.All(Enum.GetValues<StringId>(), static id => Assert.Equal(StableId.Of(id.ToString()), (int)id));

    [Theory]
    [MemberData(nameof(Languages))]
    public void A_language_has_every_text_and_no_unknown_one(SystemLanguage language)
    {
        var strings = TableOf(language).Strings;

        // Comparing sorted lists finds missing and unknown ids, and also an id that is listed
        // twice.
        Assert.Equal(Enum.GetValues<StringId>().Order(), strings.Select(static text => text.Id).Order());
        Assert.All(strings, static text => Assert.False(string.IsNullOrWhiteSpace(text.Value), text.Id.ToString()));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void A_translation_keeps_the_places_that_are_filled_in(SystemLanguage language)
    {
        var english = TableOf(SystemLanguage.English).Strings.ToDictionary(static text => text.Id, static text => Places(text.Value));

        // The places are sorted, so a translation may move them within the sentence but must have
        // each as often as the English text.
        Assert.All(TableOf(language).Strings, text => Assert.Equal(english[text.Id], Places(text.Value)));
    }

    [Fact]
    public void Seven_languages_are_offered_and_a_stranger_gets_English()
    {
        // No table has this language, so English steps in.
        Speak((SystemLanguage)99);

        Assert.Equal(7, Languages.Count);
        Assert.Equal(SystemLanguage.English, LocalizationSystem.Instance.ActiveLocalization.Language);
    }

    [Fact]
    public void Texts_on_screen_follow_a_switch_of_the_language_but_literal_ones_stay()
    {
        var bound = Label();
        var literal = Label();
        bound.SetLocalizedText(StringId.CancelButton);
        literal.SetLocalizedText("Ada");

        LocalizationSystem.Instance.SetLanguage(SystemLanguage.German);

        Assert.Equal("Abbrechen", bound.Target!.Text);
        Assert.Equal("Ada", literal.Target!.Text);

        // The literal label now gets an id and shows the text of the current language.
        literal.SetLocalizedText(StringId.CancelButton);
        Assert.Equal("Abbrechen", literal.Target.Text);

        // An id without a text leaves the label as it was.
        literal.SetLocalizedText((StringId)1);
        Assert.Equal("Abbrechen", literal.Target.Text);
    }

    [Fact]
    public void The_chosen_language_is_remembered()
    {
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.Italian);
        // Throws the singleton away, so the next Instance can know Italian only from what was
        // stored.
        LocalizationSystem.Destroy();

        Assert.Equal(SystemLanguage.Italian, LocalizationSystem.Instance.ActiveLocalization.Language);
    }

    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1.000")]
    [InlineData(123456, "123.456")]
    [InlineData(1234567, "1.234.567")]
    [InlineData(-123456, "-123.456")]
    public void Numbers_are_grouped_in_thousands(int value, string expected)
    {
        Speak(SystemLanguage.German);

        Assert.Equal(expected, value.ToReadableNumber());
        // Moves the value a quarter away from zero, which must not show: 999.25 is still 999 and
        // -123456.25 still -123.456. All the sums fit a float exactly.
        Assert.Equal(expected, (value + MathF.Sign(value) * 0.25f).ToReadableNumber());
    }

    [Theory]
    [InlineData(SystemLanguage.English, "1.7")]
    [InlineData(SystemLanguage.German, "1,7")]
    [InlineData(SystemLanguage.Russian, "1,7")]
    public void Fractions_are_written_as_the_language_does(SystemLanguage language, string expected)
    {
        Speak(language);

        Assert.Equal(expected, 1.7f.ToReadableFraction());
        // A whole number gets no decimal part.
        Assert.Equal("2", 2f.ToReadableFraction());
    }

    [Fact]
    public void Dates_are_written_as_the_language_does()
    {
        Speak(SystemLanguage.German);

        Assert.Equal("24.12.2025", new DateTime(2025, 12, 24).ToLocalizedFormat());
    }

    /// <summary>
    /// Fails if a language has no table or more than one.
    /// </summary>
    private static Localization TableOf(SystemLanguage language) => StringsStore.Instance.Localizations.Single(table => table.Language == language);

    private static void Speak(SystemLanguage language) => LocalizationSystem.Instance.SetLocalization(language);

    private static LocalizedText Label()
    {
        var label = new SceneObject("Label");
        // The text label goes on before the LocalizedText that writes into it and offers it as
        // Target.
        label.Add<TextLabel>();
        return label.Add<LocalizedText>();
    }

    private static IEnumerable<string> Places(string text) => Place().Matches(text).Select(static match => match.Value).Order();

    /// <summary>
    /// Matches names in square or curly brackets, one fixed date pattern, and opening or closing
    /// tags. In &lt;b&gt;{count}&lt;/b&gt; it finds three places.
    /// </summary>
    [GeneratedRegex(@"\[\w+\]|\{\w+\}|%month \+ yeart%|</?[\w-]+>")]
    private static partial Regex Place();
}
