namespace Kestrova.Engine;

/// <summary>Things found by path: files of the assets folder, and things that code registers under a path.</summary>
public static class Resources
{
    private static readonly Dictionary<string, Func<object?>> s_made = [];
    private static readonly Dictionary<(string, Type), object?> s_loaded = [];
    private static readonly Lock s_gate = new();

    /// <summary>The folder that holds the assets, beside the program.</summary>
    public static string AssetsFolder { get; } = Path.Combine(AppContext.BaseDirectory, "assets");

    /// <summary>Gives a path to something made in code; it is made when first asked for.</summary>
    public static void Register(string path, Func<object?> make)
    {
        lock (s_gate)
        {
            s_made[path] = make;
            foreach (var key in s_loaded.Keys.Where(key => key.Item1 == path).ToList())
                s_loaded.Remove(key);
        }
    }

    /// <summary>
    /// The thing at a path, kept for the next caller; none when there is none or it is of another kind.
    /// A <see cref="Sprite"/> comes from an SVG file, which the build has recorded, or from a .png file, a text from .json or .txt; the path names no extension.
    /// </summary>
    public static T? Load<T>(string path) where T : class
    {
        Func<object?>? make;
        lock (s_gate)
        {
            if (s_loaded.TryGetValue((path, typeof(T)), out var known))
            {
                if (known is not WeakReference released)
                    return known as T;
                if (released.Target is T stillUsed)
                {
                    s_loaded[(path, typeof(T))] = stillUsed;
                    return stillUsed;
                }
            }

            s_made.TryGetValue(path, out make);
        }

        var loaded = (make is not null ? make() : FromFile(path, typeof(T))) as T;
        lock (s_gate)
            s_loaded[(path, typeof(T))] = loaded;
        return loaded;
    }

    /// <summary>Lets go of the pictures that nobody shows any more. One that is asked for again is loaded again.</summary>
    public static void ReleaseUnused()
    {
        lock (s_gate)
        {
            foreach (var (key, loaded) in s_loaded.ToArray())
            {
                if (loaded is Sprite)
                    s_loaded[key] = new WeakReference(loaded);
            }
        }
    }

    public static string? LoadText(string path) => Load<string>(path);

    public static byte[]? LoadBytes(string pathWithExtension) =>
        FileOf(pathWithExtension) is { } file ? File.ReadAllBytes(file) : null;

    private static object? FromFile(string path, Type type)
    {
        if (type == typeof(Sprite))
        {
            return FileOf(path + ".skp") is { } recorded ? Sprite.FromRecording(File.ReadAllBytes(recorded))
                : FileOf(path + ".png") is { } png ? Sprite.FromImage(File.ReadAllBytes(png))
                : null;
        }

        return type == typeof(string) && (FileOf(path + ".json") ?? FileOf(path + ".txt")) is { } text ? File.ReadAllText(text) : null;
    }

    private static string? FileOf(string path)
    {
        var file = Path.GetFullPath(Path.Combine(AssetsFolder, path));
        return file.StartsWith(AssetsFolder, StringComparison.Ordinal) && File.Exists(file) ? file : null;
    }
}
