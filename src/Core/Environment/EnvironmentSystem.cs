/*
 * Answers lookups of themed values from two layers: the packaged values, filled once during
 * construction, and the overrides that applied styles write. ApplyStyle finds a style, copies its
 * values into the overrides, recolours the palette if the style brings a look, and then raises the
 * event if asked. The typed getters all go through GetEnvironmentProperty, which prefers an
 * override. No method removes a single override, so a value returns to its packaged state only
 * through another style that sets it or through Destroy.
 */
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Environment;

/// <summary>Holds every themed value: the packaged ones, and over them those of the styles that have been applied.</summary>
public sealed class EnvironmentSystem
{
    private static readonly PerGame<EnvironmentSystem> s_instance = new(static () => new());

    private readonly Dictionary<EnvironmentPropertyId, EnvironmentProperty> _properties = [];
    private readonly Dictionary<EnvironmentPropertyId, EnvironmentProperty> _overriddenProperties = [];

    private EnvironmentSystem()
    {
        Initialize();
        // The swatches behind Palette are static and outlive this instance, so after Destroy the
        // new instance has to put the packaged colours back.
        Palette.Show(EnvironmentFile.Packaged);
    }

    /// <summary>Raised after a style was applied, when its applier asked for that.</summary>
    public event EventHandler<EnvironmentChangedEventArgs>? OnEnvironmentChanged;

    public static EnvironmentSystem Instance => s_instance.Value;

    public bool Initialized { get; private set; }

    /// <summary>Forgets all applied styles; the next use starts from the packaged values.</summary>
    public static void Destroy() => s_instance.Forget();

    public static string GetEnvironmentAssetPath(StyleGroupId groupId, string styleId) => $"Environment/Styles/{groupId}/{styleId}";

    public void Initialize()
    {
        // The constructor has already filled the values; without this guard a second call would
        // fail as a duplicate on the first property.
        if (Initialized)
            return;
        foreach (var property in EnvironmentAsset.Instance.GetEnvironmentProperties())
        {
            if (!_properties.TryAdd(property.PropertyId, property))
                throw new InvalidDataException($"The packaged environment holds {property.PropertyId} twice.");
        }

        Initialized = true;
    }

    public Style? FindStyle(StyleGroupId groupId, string? styleId)
    {
        if (string.IsNullOrEmpty(styleId))
            return null;
        var path = GetEnvironmentAssetPath(groupId, styleId);
        // StyleFile.Find registers what it reads under the same path, so a later request can be
        // met by Resources without parsing the file again.
        var style = (Resources.Load<StyleReference>(path) ?? StyleFile.Find(groupId, path))?.Target;
        if (style is null)
            EngineLog.Warning($"Style [{styleId}] not present!");
        return style;
    }

    /// <summary>Lays a style's values over all earlier ones; values that it does not name stay as they are.</summary>
    public void ApplyStyle(StyleGroupId groupId, string? styleId, bool notify)
    {
        // An unknown or empty id leaves values and palette untouched, and raises no event even
        // when notify is true.
        if (FindStyle(groupId, styleId) is not { } style)
        {
            EngineLog.Warning($"Requested style is null: {styleId}");
            return;
        }

        List<EnvironmentPropertyId> changed = [];
        foreach (var property in style.GetEnvironmentProperties())
        {
            changed.Add(property.PropertyId);
            _overriddenProperties[property.PropertyId] = property;
        }

        // Comes before the event, so that handlers already see the new colours along with the new
        // values.
        if (style is ApplicationStyle { Look: { } look })
            Palette.Show(look);
        if (notify)
            OnEnvironmentChanged?.Invoke(this, new(style.GroupId, changed));
    }

    /// <summary>
    /// The packaged layer is consulted only when the override lookup misses, and property then
    /// holds whichever entry was found.
    /// </summary>
    public EnvironmentProperty GetEnvironmentProperty(EnvironmentPropertyId propertyId) =>
        _overriddenProperties.TryGetValue(propertyId, out var property) || _properties.TryGetValue(propertyId, out property)
            ? property
            : throw new KeyNotFoundException($"The environment has no value for {propertyId}.");

    public Color GetColor(EnvironmentPropertyId propertyId) => Get<Color>(propertyId);

    public ColorGradient GetEnvironmentGradient(EnvironmentPropertyId propertyId) => Get<ColorGradient>(propertyId);

    public Sprite GetSprite(EnvironmentPropertyId propertyId) => Get<Sprite>(propertyId);

    public AudioClip GetAudioClip(EnvironmentPropertyId propertyId) => Get<AudioClip>(propertyId);

    public float GetFloat(EnvironmentPropertyId propertyId) => Get<float>(propertyId);

    public bool GetBoolean(EnvironmentPropertyId propertyId) => Get<bool>(propertyId);

    /// <summary>A new list, which the caller may change.</summary>
    public List<object> GetArray(EnvironmentPropertyId propertyId) => [.. Get<object[]>(propertyId)];

    /// <summary>
    /// The cast does not convert: asking for a float under an id that holds a flag throws
    /// InvalidCastException.
    /// </summary>
    private T Get<T>(EnvironmentPropertyId propertyId) => (T)GetEnvironmentProperty(propertyId).Value;
}
