namespace Kestrova.Engine;

/// <summary>Where this player's files live, and how they are replaced without ever being half written.</summary>
public static class PlayerData
{
    private const UnixFileMode OnlyOwner = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
    private const UnixFileMode OnlyOwnersFile = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    private static string? s_folder;

    /// <summary>The folder named by the game's setting DATA, else one of the game's name in the user's data folder. It may not exist yet.</summary>
    public static string Folder
    {
        get => s_folder ??= ThisGame.Setting("DATA") is { } named
            ? Path.GetFullPath(named)
            : UsualFolder;
        set => s_folder = value;
    }

    private static string UsualFolder =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), ThisGame.Name);

    public static string PathOf(string name) => Path.Combine(Folder, name);

    /// <summary>Makes a folder that only its owner may look into.</summary>
    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, OnlyOwner);
    }

    /// <summary>Takes the folder for this game alone, and from all eyes but its owner's.</summary>
    /// <param name="hold">Lets go of it; none where nothing can be written and so no two games can meet.</param>
    /// <returns>False when another game has it.</returns>
    public static bool TryEnter(out IDisposable? hold)
    {
        hold = null;
        try
        {
            hold = TryHold(PathOf("in-use"));
            if (!OperatingSystem.IsWindows() && Folder == UsualFolder)
                File.SetUnixFileMode(Folder, OnlyOwner);
            return hold is not null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The player's folder can not be used: {exception.Message}");
            return true;
        }
    }

    /// <summary>
    /// Takes a file that only one program may hold at a time. The system lets go of it when the program ends, however it does,
    /// so that none is ever left behind.
    /// </summary>
    /// <returns>None when another program holds it.</returns>
    /// <exception cref="IOException">The file can not be written.</exception>
    /// <exception cref="UnauthorizedAccessException">The file can not be written.</exception>
    public static FileStream? TryHold(string path)
    {
        CreateFolder(Path.GetDirectoryName(path)!);
        try
        {
            return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception) when (IsHeldByAnother(exception))
        {
            return null;
        }
    }

    /// <summary>Writes beside the file, flushes to the disk, then renames: a reader sees the old content or the new one.</summary>
    public static void Replace(string path, ReadOnlySpan<byte> content)
    {
        CreateFolder(Path.GetDirectoryName(path)!);
        var beside = path + ".new";
        using (var file = CreateFile(beside))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }

        File.Move(beside, path, overwrite: true);
    }

    /// <summary>Lets only its owner read a file that something else writes, such as a database. A missing one is begun.</summary>
    public static void KeepPrivate(string path)
    {
        if (!File.Exists(path))
        {
            CreateFile(path).Dispose();
            return;
        }

        try
        {
            if (!OperatingSystem.IsWindows() && File.GetUnixFileMode(path) != OnlyOwnersFile)
                File.SetUnixFileMode(path, OnlyOwnersFile);
        }
        catch (UnauthorizedAccessException exception)
        {
            EngineLog.Warning($"Others may read {Path.GetFileName(path)}: {exception.Message}"); // it is somebody else's, or the disk knows no owners
        }
    }

    /// <summary>Renames a damaged file so that the game can start afresh and the player's data is not lost. Returns the new path.</summary>
    public static string SetAside(string path)
    {
        var aside = $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
        File.Move(path, aside, overwrite: true);
        EngineLog.Warning($"{Path.GetFileName(path)} is damaged; it was set aside as {Path.GetFileName(aside)}.");
        return aside;
    }

    /// <summary>Makes a file that only its owner reads: it may hold what proves who the player is, and stand in a folder open to all.</summary>
    private static FileStream CreateFile(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = OnlyOwnersFile;
        return new FileStream(path, options);
    }

    /// <summary>Tells a file in use from a full or read-only disk.</summary>
    private static bool IsHeldByAnother(IOException exception)
    {
        const int sharingViolation = unchecked((int)0x80070020);
        const int wouldBlock = 11;
        const int wouldBlockOnMac = 35;
        return exception.HResult == (OperatingSystem.IsWindows() ? sharingViolation : OperatingSystem.IsMacOS() ? wouldBlockOnMac : wouldBlock);
    }
}
