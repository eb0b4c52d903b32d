/*
 * Holds a look as typed arrays, one for each kind of value, and flattens them into the single
 * sequence that EnvironmentSystem and the file styles read. The packaged instance comes through
 * Resources under AssetPath, where the static constructor registers a factory before Instance can
 * ask for it.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Environment;

/// <summary>The packaged look of everything that can be themed: a value for every property.</summary>
public sealed class EnvironmentAsset
{
    public const string AssetPath = "Environment/EnvironmentAsset";

    static EnvironmentAsset() => Resources.Register(AssetPath, static () => EnvironmentFile.Packaged.ToAsset());

    public static EnvironmentAsset Instance => Resources.Load<EnvironmentAsset>(AssetPath)
        ?? throw new InvalidOperationException($"The assets hold no \"{AssetPath}\".");

    public AudioClipProperty[] AudioClips { get; set; } = [];

    public ColorProperty[] Colors { get; set; } = [];

    public GradientProperty[] Gradients { get; set; } = [];

    public BooleanProperty[] Booleans { get; set; } = [];

    public FloatProperty[] Floats { get; set; } = [];

    public SpriteProperty[] Sprites { get; set; } = [];

    public ArrayProperty[] Arrays { get; set; } = [];

    /// <summary>
    /// Builds a new sequence at each call, from colours through to arrays. An id that occurs twice
    /// comes out twice: EnvironmentSystem.Initialize rejects that, while in an applied style the
    /// later value wins.
    /// </summary>
    public IEnumerable<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        .. Colors.Select(static asset => asset.GetEnvironmentProperty()),
        .. AudioClips.Select(static asset => asset.GetEnvironmentProperty()),
        .. Sprites.Select(static asset => asset.GetEnvironmentProperty()),
        .. Booleans.Select(static asset => asset.GetEnvironmentProperty()),
        .. Floats.Select(static asset => asset.GetEnvironmentProperty()),
        .. Gradients.Select(static asset => asset.GetEnvironmentProperty()),
        .. Arrays.Select(static asset => asset.GetEnvironmentProperty()),
    ];
}
