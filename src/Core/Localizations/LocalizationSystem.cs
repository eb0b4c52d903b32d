using Kestrova.Core.Utils;

namespace Kestrova.Core.Localizations;

/// <summary>Holds the active language and finds its texts.</summary>
public sealed class LocalizationSystem
{
    private static readonly PerGame<LocalizationSystem> s_instance = new(static () => new());

    private readonly Dictionary<StringId, string> _strings = [];
    private readonly LocalizationPreferencesManager _preferencesManager = new();

    private LocalizationSystem() => SetLocalization(_preferencesManager.CurrentLanguage);

    /// <summary>Raised after another language has become active.</summary>
    public event Action? OnLocalizationChanged;

    public static LocalizationSystem Instance => s_instance.Value;

    public Localization ActiveLocalization { get; private set; } = null!;

    /// <summary>Forgets the active language; the next use reads the player's choice anew.</summary>
    public static void Destroy() => s_instance.Forget();

    /// <summary>The text in the active language, or none.</summary>
    public string? GetString(StringId id) => _strings.GetValueOrDefault(id);

    /// <summary>Switches the language and remembers the choice.</summary>
    public void SetLanguage(SystemLanguage language)
    {
        _preferencesManager.CurrentLanguage = language;
        SetLocalization(language);
    }

    /// <summary>Switches the language for this run only.</summary>
    public void SetLocalization(SystemLanguage language)
    {
        var store = StringsStore.Instance;
        ActiveLocalization = store.Localizations.FirstOrDefault(localization => localization.Language == language) ?? store.Default;
        _strings.Clear();
        foreach (var (id, text) in ActiveLocalization.Strings)
            _strings.TryAdd(id, text);
        OnLocalizationChanged?.Invoke();
    }
}
