namespace Kestrova.Engine;

/// <summary>Where this player's files live, and how they are replaced without ever being half written.</summary>
public static class PlayerData
{
    private static string? s_folder;

    /// <summary>The folder named by ZANDLE_DATA, else "Zandle" in the user's data folder. It may not exist yet.</summary>
    public static string Folder
    {
        get => s_folder ??= Environment.GetEnvironmentVariable("ZANDLE_DATA") is { Length: > 0 } named
            ? Path.GetFullPath(named)
            : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Zandle");
        set => s_folder = value;
    }

    public static string PathOf(string name) => Path.Combine(Folder, name);

    /// <summary>Writes beside the file, flushes to the disk, then renames: a reader sees the old content or the new one.</summary>
    public static void Replace(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var beside = path + ".new";
        using (var file = new FileStream(beside, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }

        File.Move(beside, path, overwrite: true);
    }

    /// <summary>Renames a damaged file so that the game can start afresh and the player's data is not lost. Returns the new path.</summary>
    public static string SetAside(string path)
    {
        var aside = $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
        File.Move(path, aside, overwrite: true);
        EngineLog.Warning($"{Path.GetFileName(path)} is damaged; it was set aside as {Path.GetFileName(aside)}.");
        return aside;
    }
}
