/*
 * Checks how a second start of the game passes its link to the window that is already open, and
 * which links are accepted. Each test gets a window with its own temporary data folder, in which
 * the door lies. LinkDoor listens there and calls _opened.Add, TryHandOver plays the second start,
 * and Until keeps the window running until the links have arrived.
 */
using System.IO.Pipes;
using System.Net.Sockets;

namespace Kestrova.Engine.Tests;

/// <summary>A game that is started with a link while its window is open already.</summary>
public sealed class LinkDoorTests : IDisposable
{
    private static readonly Uri s_link = new("https://play.example/?room=7");

    private readonly HeadlessHost _window = new(dataFolder: Directory.CreateTempSubdirectory("door-").FullName);
    private readonly List<Uri> _opened = [];

    public void Dispose()
    {
        // The folder is asked for while the window still exists, and deleted only after the window
        // has closed and no longer uses it.
        var folder = PlayerData.Folder;
        _window.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_open_window_gets_each_link_also_where_a_killed_one_has_left_its_door()
    {
        if (!OperatingSystem.IsWindows())
        {
            using var killed = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
            killed.Bind(new UnixDomainSocketEndPoint(PlayerData.PathOf("door")));
        }

        using var door = new LinkDoor(_opened.Add);
        Assert.True(LinkDoor.TryHandOver(s_link));
        // The second hand-over shows that the door goes on listening after it has served a
        // visitor.
        Assert.True(LinkDoor.TryHandOver(s_link));

        _window.Until(() => _opened.Count == 2);
        Assert.Equal(s_link, _opened[0]);
    }

    [Fact]
    public void Whoever_says_something_else_is_not_listened_to_and_keeps_nobody_out()
    {
        if (OperatingSystem.IsWindows())
            return;

        using var door = new LinkDoor(_opened.Add);
        foreach (var said in (string[])["", "file:///etc/passwd", "--raster", $"https://play.example/{new string('x', 5000)}"])
        {
            // On Unix, .NET treats an absolute pipe name as the path of a socket file, so a raw
            // visitor can reach the door without TryHandOver.
            using var visitor = new NamedPipeClientStream(".", PlayerData.PathOf("door"), PipeDirection.Out);
            visitor.Connect(2000);
            visitor.Write(System.Text.Encoding.UTF8.GetBytes(said));
        }

        Assert.True(LinkDoor.TryHandOver(s_link));
        _window.Until(() => _opened.Count > 0);
        // Exactly one link means that the four earlier messages, from the empty one to the address
        // of more than 5000 characters, opened nothing and did not block the proper one.
        Assert.Equal([s_link], _opened);
    }

    [Fact]
    public void Without_a_window_nobody_takes_the_link() => Assert.False(LinkDoor.TryHandOver(s_link));

    [Fact]
    public void The_link_is_found_among_the_switches()
    {
        var options = new DesktopOptions("", "");

        Assert.Equal(s_link, options.With(["--quit-after", "5", s_link.AbsoluteUri]).Link);
        // A switch, a plain path and a mail address are all passed over, so no link is left.
        Assert.Null(options.With(["--raster", "/home/ada", "mailto:ada@example.org"]).Link);
    }
}
