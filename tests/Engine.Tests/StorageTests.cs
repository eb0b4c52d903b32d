/*
 * Checks what the game keeps in the player's folder, how it survives damage, and how it uses
 * outside addresses and shared pictures. Each test works in a temporary folder that Dispose
 * deletes. Where data must outlive the game, one HeadlessHost is opened and closed on that folder,
 * the files may then be altered, and a second host reads them again. Closing the first host
 * matters, since that is when unsaved preferences reach the disk.
 */
namespace Kestrova.Engine.Tests;

public sealed class StorageTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-storage-").FullName;

    private string PreferencesFile => Path.Combine(_folder, "preferences.json");

    [Fact]
    public void Preferences_outlive_the_game()
    {
        using (new HeadlessHost(dataFolder: _folder))
        {
            Preferences.SetInt("games", 12);
            Preferences.SetFloat("volume", 0.1f);
            // The quotes and the letter outside ASCII must come back unchanged from the JSON file.
            Preferences.SetString("name", "Zoë \"|\"");
            Preferences.SetInt("gone", 1);
            Preferences.Delete("gone");
        }

        using (new HeadlessHost(dataFolder: _folder))
        {
            Assert.Equal((12, 0.1f, "Zoë \"|\"", false), (Preferences.GetInt("games"), Preferences.GetFloat("volume"), Preferences.GetString("name"), Preferences.HasKey("gone")));
            // The key exists but holds a string, so the number asked for falls back to the given
            // 7.
            Assert.Equal(7, Preferences.GetInt("name", 7));
        }
    }

    [Fact]
    public void Only_the_owner_reads_the_preferences_even_in_an_open_folder()
    {
        if (OperatingSystem.IsWindows())
            return;

        using (new HeadlessHost(dataFolder: _folder))
            Preferences.SetString("token", "secret");
        // The comparison is exact: any right for the group or for others fails the test.
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(PreferencesFile));
    }

    /// <summary>
    /// The three contents are JSON that breaks off, an empty file, and valid JSON that is a list
    /// instead of an object.
    /// </summary>
    [Theory]
    [InlineData("{ \"games\": \"1")]
    [InlineData("")]
    [InlineData("[1, 2]")]
    public void A_damaged_file_is_set_aside_and_the_game_starts(string content)
    {
        File.WriteAllText(PreferencesFile, content);
        using (new HeadlessHost(dataFolder: _folder))
        {
            Assert.Equal(3, Preferences.GetInt("games", 3));
            Preferences.SetInt("games", 4);
        }

        using (new HeadlessHost(dataFolder: _folder))
            Assert.Equal(4, Preferences.GetInt("games"));
        // Single also demands that there is only one such file, so the second start found nothing
        // more to set aside.
        Assert.Equal(content, File.ReadAllText(Directory.GetFiles(_folder, "*.damaged-*").Single()));
    }

    [Fact]
    public void A_write_that_was_cut_short_leaves_the_older_values_readable()
    {
        using (new HeadlessHost(dataFolder: _folder))
            Preferences.SetInt("games", 5);
        // This is the state after a save that stopped halfway: the finished file is intact and a
        // broken one lies beside it. The leftover must neither be read nor prevent the next save.
        File.WriteAllText(PreferencesFile + ".new", "{ \"games\": ");

        using (new HeadlessHost(dataFolder: _folder))
        {
            Assert.Equal(5, Preferences.GetInt("games"));
            Preferences.SetInt("games", 6);
        }

        using (new HeadlessHost(dataFolder: _folder))
            Assert.Equal(6, Preferences.GetInt("games"));
    }

    [Fact]
    public void A_folder_that_cannot_be_written_costs_the_changes_but_not_the_game()
    {
        var blocked = Path.Combine(_folder, "file");
        File.WriteAllText(blocked, "");
        // The parent of the data folder is a plain file, so the folder cannot be created. Save
        // must not throw, and the value is still served from memory.
        using var host = new HeadlessHost(dataFolder: Path.Combine(blocked, "data"));
        Preferences.SetInt("games", 9);
        Preferences.Save();

        Assert.Equal(9, Preferences.GetInt("games"));
    }

    [Theory]
    [InlineData("device", 5)]
    [InlineData("device", 35)]
    [InlineData("device.copy", 5)]
    public void One_damaged_bit_does_not_make_another_device(string file, int at)
    {
        string before;
        using (new HeadlessHost(dataFolder: _folder))
        {
            before = Device.UniqueIdentifier;
            // True confirms that the identifier has been stored, so both files exist before one of
            // them is damaged.
            Assert.True(Device.KeepIdentifier());
        }

        var path = Path.Combine(_folder, file);
        var content = File.ReadAllBytes(path);
        // Flips the lowest bit of one byte. Each case harms either the main file or its copy, so
        // the other can still supply the identifier.
        content[at] ^= 1;
        File.WriteAllBytes(path, content);

        using (new HeadlessHost(dataFolder: _folder))
            Assert.Equal(before, Device.UniqueIdentifier);
    }

    [Fact]
    public void Only_one_game_at_a_time_uses_the_players_folder()
    {
        // The folder does not exist yet, which lets the last check see the rights that the game
        // itself gives it.
        using var host = new HeadlessHost(dataFolder: Path.Combine(_folder, "new"));
        Assert.True(PlayerData.TryEnter(out var first));
        // The first entry is still held, so the second is refused. Disposing the first frees the
        // folder for the next.
        Assert.False(PlayerData.TryEnter(out _));

        first!.Dispose();
        Assert.True(PlayerData.TryEnter(out var second));
        second!.Dispose();
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(PlayerData.Folder));
    }

    [Theory]
    [InlineData("https://example.org/terms", true)]
    [InlineData("mailto:a@example.org?subject=x", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("rm -rf", false)]
    public async Task Only_web_and_mail_addresses_are_opened(string address, bool opens)
    {
        using var host = new HeadlessHost();

        Assert.Equal(opens, await host.OpenAddress(address));
        // The host records what it opens, so a refused address must leave the list empty as well
        // as return false.
        Assert.Equal(opens ? 1 : 0, host.OpenedAddresses.Count);
    }

    [Theory]
    [InlineData("exit 0", true)]
    [InlineData("exit 3", false)]
    [InlineData(null, false)]
    public async Task A_desktop_without_a_browser_is_noticed(string? opener, bool opens)
    {
        if (!OperatingSystem.IsLinux())
            return;

        var path = Environment.GetEnvironmentVariable("PATH");
        try
        {
            // With only the temporary folder in PATH, the script written below stands in for the
            // desktop's own xdg-open, and the null case finds no program at all.
            Environment.SetEnvironmentVariable("PATH", _folder);
            if (opener is not null)
            {
                var file = Path.Combine(_folder, "xdg-open");
                await File.WriteAllTextAsync(file, $"#!/bin/sh\n{opener}\n");
                // The script needs the execute right to be started and the read right for the
                // shell to read it.
                File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserExecute);
            }

            Assert.Equal(opens, await DesktopOpener.Open("https://example.org"));
        }
        finally
        {
            // PATH belongs to the whole process, so it is put back even when the assertion fails.
            Environment.SetEnvironmentVariable("PATH", path);
        }
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_picture_in_use_survives_the_release_of_unused_ones()
    {
        Resources.Register("Tests/Dot", static () => Sprite.Plain(8, 8));
        var dot = Resources.Load<Sprite>("Tests/Dot");
        Resources.ReleaseUnused();
        GC.Collect();
        Assert.NotNull(dot);
        // The factory makes a new sprite on each call, so getting the same one back proves that it
        // was not released. Using dot after the collection also keeps it referenced until then.
        Assert.Same(dot, Resources.Load<Sprite>("Tests/Dot"));
    }
}
