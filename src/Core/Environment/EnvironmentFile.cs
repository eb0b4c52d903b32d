/*
 * Reads a look from JSON and turns its names into the typed values that the environment uses. Read
 * parses a file, With and Without combine or trim looks while they are still text, and ToAsset
 * resolves the result. Since colours stay text until then, a theme that redefines one palette name
 * also changes the packaged colours that refer to it. Unknown palette names, pictures and sounds
 * throw during the conversion, not when a value is later looked up.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Core.Audio;
using Kestrova.Engine;

namespace Kestrova.Core.Environment;

/// <summary>
/// The look as an artist writes it: a palette of named colours, and for every themed property its value.
/// A colour is "#RRGGBB" or a palette name, either with an opacity behind it, as in "ink 12%".
/// </summary>
internal sealed record EnvironmentFile
{
    /// <summary>
    /// Parsed once, on first use, and shared from then on. A failure is kept as well: Lazy throws
    /// the same exception again at each later access.
    /// </summary>
    private static readonly Lazy<EnvironmentFile> s_packaged = new(static () => Read(EnvironmentAsset.AssetPath)
        ?? throw new FileNotFoundException($"The assets hold no \"{EnvironmentAsset.AssetPath}.json\"."));

    public Dictionary<string, string> Palette { get; set; } = [];

    public Dictionary<string, string> Colors { get; set; } = [];

    public Dictionary<string, string[]> Gradients { get; set; } = [];

    public Dictionary<string, float> Floats { get; set; } = [];

    public Dictionary<string, bool> Booleans { get; set; } = [];

    public Dictionary<string, string> Sprites { get; set; } = [];

    public Dictionary<string, string> AudioClips { get; set; } = [];

    public Dictionary<string, string[]> Arrays { get; set; } = [];

    /// <summary>The look that the game comes with.</summary>
    public static EnvironmentFile Packaged => s_packaged.Value;

    /// <summary>
    /// Null when the resource is missing, but malformed JSON throws. A section that the file leaves
    /// out keeps its empty dictionary, so a theme needs to hold only its differences.
    /// </summary>
    public static EnvironmentFile? Read(string path) =>
        Resources.LoadBytes(path + ".json") is { } content ? JsonSerializer.Deserialize(content, EnvironmentJson.Default.EnvironmentFile) : null;

    /// <summary>This look with another one's values laid over it.</summary>
    public EnvironmentFile With(EnvironmentFile other) => new()
    {
        Palette = Merge(Palette, other.Palette),
        Colors = Merge(Colors, other.Colors),
        Gradients = Merge(Gradients, other.Gradients),
        Floats = Merge(Floats, other.Floats),
        Booleans = Merge(Booleans, other.Booleans),
        Sprites = Merge(Sprites, other.Sprites),
        AudioClips = Merge(AudioClips, other.AudioClips),
        Arrays = Merge(Arrays, other.Arrays),
    };

    /// <summary>This look without the properties whose names begin like that.</summary>
    public EnvironmentFile Without(string prefix) => new()
    {
        Palette = Palette,
        Colors = Except(Colors, prefix),
        Gradients = Except(Gradients, prefix),
        Floats = Except(Floats, prefix),
        Booleans = Except(Booleans, prefix),
        Sprites = Except(Sprites, prefix),
        AudioClips = Except(AudioClips, prefix),
        Arrays = Except(Arrays, prefix),
    };

    /// <summary>
    /// Colours and gradients resolve against this record's own palette, so With must come before
    /// this call for a theme's palette to reach the packaged entries.
    /// </summary>
    public EnvironmentAsset ToAsset() => new()
    {
        Colors = [.. Colors.Select(entry => new ColorProperty(Id(entry.Key), ColorOf(entry.Value)))],
        Gradients = [.. Gradients.Select(entry => new GradientProperty(Id(entry.Key), GradientOf(entry.Value)))],
        Floats = [.. Floats.Select(static entry => new FloatProperty(Id(entry.Key), entry.Value))],
        Booleans = [.. Booleans.Select(static entry => new BooleanProperty(Id(entry.Key), entry.Value))],
        Sprites = [.. Sprites.Select(static entry => new SpriteProperty(Id(entry.Key), SpriteAt(entry.Value)))],
        AudioClips = [.. AudioClips.Select(static entry => new AudioClipProperty(Id(entry.Key), ClipNamed(entry.Value)))],
        Arrays = [.. Arrays.Select(static entry => new ArrayProperty(Id(entry.Key), Array.ConvertAll(entry.Value, ItemNamed)))],
    };

    public Color ColorOf(string text)
    {
        // The first part is the colour and the second, if there is one, the opacity in percent. If
        // the palette maps "ink" to "#102030", then "ink 12%" becomes that colour with an alpha of
        // 12 / 100 = 0.12.
        var parts = text.Split(' ');
        // A palette entry may name another entry, with an opacity of its own, so the lookup
        // recurses; each chain of names has to end at a hex colour.
        var color = parts[0].StartsWith('#') ? Color.Hex(parts[0])
            : Palette.TryGetValue(parts[0], out var named) ? ColorOf(named)
            : throw new InvalidDataException($"The palette has no colour \"{parts[0]}\".");
        // The invariant culture makes "12.5%" read the same where the decimal separator is a
        // comma.
        return parts.Length == 1 ? color : color.WithAlpha(float.Parse(parts[1].TrimEnd('%'), CultureInfo.InvariantCulture) / 100);
    }

    /// <summary>
    /// Spaces the stops evenly: three colours land at 0, 0.5 and 1. The lower bound of 1 on the
    /// divisor puts a single colour at 0 instead of dividing zero by zero.
    /// </summary>
    private ColorGradient GradientOf(string[] colors) =>
        new([.. colors.Select((color, index) => new ColorGradient.Stop(index / Math.Max(colors.Length - 1f, 1), ColorOf(color)))]);

    private static EnvironmentPropertyId Id(string name) => (EnvironmentPropertyId)StableId.Of(name);

    private static Sprite SpriteAt(string path) =>
        Resources.Load<Sprite>(path) ?? throw new FileNotFoundException($"The assets hold no picture \"{path}\".");

    private static AudioClip ClipNamed(string name) =>
        Sounds.Find(name) ?? throw new InvalidDataException($"There is no sound \"{name}\".");

    /// <summary>
    /// Tries the name as a sound first, so a name that is both a sound and a picture gives the
    /// sound; one that is neither throws in SpriteAt.
    /// </summary>
    private static object ItemNamed(string name) => Sounds.Find(name) ?? (object)SpriteAt(name);

    /// <summary>
    /// The match is case-sensitive: "Dice" drops "DiceFace" but keeps "diceFace".
    /// </summary>
    private static Dictionary<string, T> Except<T>(Dictionary<string, T> values, string prefix) =>
        values.Where(entry => !entry.Key.StartsWith(prefix, StringComparison.Ordinal)).ToDictionary();

    private static Dictionary<string, T> Merge<T>(Dictionary<string, T> under, Dictionary<string, T> over)
    {
        // Works on a copy because the lower layer may be the shared packaged look. {a: 1, b: 2}
        // under {b: 3, c: 4} gives {a: 1, b: 3, c: 4}.
        Dictionary<string, T> merged = new(under);
        foreach (var (name, value) in over)
            merged[name] = value;
        return merged;
    }
}

[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, ReadCommentHandling = JsonCommentHandling.Skip)]
[JsonSerializable(typeof(EnvironmentFile))]
internal sealed partial class EnvironmentJson : JsonSerializerContext;
