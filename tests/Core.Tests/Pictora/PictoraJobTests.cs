/*
 * Loads pictures with PictoraJob from a small local web server and checks sharing, caching and
 * refusals. Serve answers every request in the background with the bytes currently in _answer and
 * counts it in _requests. A test sets the answer, runs a job through Wait or Error and then
 * compares the result or the number of requests.
 */
using System.Net;
using Kestrova.Core.Pictora;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Pictora;

public sealed class PictoraJobTests : IDisposable
{
    private static readonly byte[] s_picture = Sprite.Plain(4, 3).ToPng();

    private readonly HeadlessHost _host = new();
    private readonly HttpListener _server = new();
    private readonly string _address;
    private byte[] _answer = s_picture;
    private int _requests;

    public PictoraJobTests()
    {
        // HttpListener needs a port by number, so a short-lived TcpListener finds a free one. It
        // has to be closed again before the server starts on that port.
        using (var free = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            _address = $"http://localhost:{((IPEndPoint)free.LocalEndpoint).Port}/";
        }

        _server.Prefixes.Add(_address);
        _server.Start();
        _ = Task.Run(Serve);
    }

    public void Dispose()
    {
        _server.Close();
        _host.Dispose();
    }

    [Fact]
    public void Requests_for_one_picture_share_its_download_and_later_ones_its_file()
    {
        // Both jobs start before either is waited for, so the second finds the download of the
        // first still under way.
        var first = new PictoraJob(_address + "a.png").Execute();
        var second = new PictoraJob(_address + "a.png").Execute();
        Assert.Same(Wait(first), Wait(second));
        Assert.Equal((4, 3), (first.Result.Size.X, first.Result.Size.Y));

        var file = Assert.Single(Directory.GetFiles(PictoraFilesCache.CachePath));
        Assert.Matches("^[0-9A-F]{32}$", Path.GetFileName(file));
        Assert.NotEmpty(Wait(new PictoraJob(_address + "a.png").Execute()).ToPng());
        // The third job came after the download was over and was served from the file, so the
        // server still saw one request.
        Assert.Equal(1, _requests);

        // A file that is no picture must not count as cached: the next job downloads again.
        File.WriteAllText(file, "damaged");
        Wait(new PictoraJob(_address + "a.png").Execute());
        Assert.Equal(2, _requests);
    }

    [Fact]
    public void What_is_no_picture_fails_and_is_asked_for_again()
    {
        _answer = "<html>"u8.ToArray();
        Assert.StartsWith($"load image {_address}b.png failed with error: ", Error(_address + "b.png"));
        // One MiB more than 16, which is refused for its size before anyone asks whether it is a
        // picture.
        _answer = new byte[17 * 1024 * 1024];
        Assert.Contains("larger", Error(_address + "b.png"));
        // Few bytes but 4000 pixels wide, so it is the limit on width and height that refuses it.
        _answer = Sprite.Plain(4000, 4).ToPng();
        Assert.Contains("1024 x 1024", Error(_address + "b.png"));
        _answer = s_picture;
        // The same address failed three times before, so this passes only if no failure was kept.
        Wait(new PictoraJob(_address + "b.png").Execute());
    }

    [Theory]
    [InlineData("avatars/a.png", "Not valid path: avatars/a.png")]
    [InlineData("/etc/hostname", "Not valid path: /etc/hostname")]
    [InlineData("ftp://example.org/a.png", "load image ftp://example.org/a.png failed with error: ftp addresses are not supported")]
    public void Only_web_addresses_are_loaded(string path, string message) => Assert.Equal(message, Error(path));

    [Fact]
    public void Old_files_are_cleared()
    {
        PictoraFilesCache.ClearAll(TimeSpan.FromDays(3));
        var cache = new PictoraFilesCache();
        cache.CacheFile("old", [1]);
        cache.CacheFile("new", [2]);
        // One second too old is enough, as the file only gets older until the clearing. The other
        // file has a whole minute left, so a slow run does not push it over the limit.
        File.SetLastWriteTimeUtc(cache.GetCacheFilePath("old"), DateTime.UtcNow.AddDays(-3).AddSeconds(-1));
        File.SetLastWriteTimeUtc(cache.GetCacheFilePath("new"), DateTime.UtcNow.AddDays(-3).AddMinutes(1));
        PictoraFilesCache.ClearAll(TimeSpan.FromDays(3));

        Assert.Equal((false, true), (cache.IsFileChached("old"), cache.IsFileChached("new")));
    }

    private Sprite Wait(Task<Sprite> task)
    {
        _host.Until(() => task.IsCompleted);
        // Throws the job's own exception, whose message Error returns.
        return task.GetAwaiter().GetResult();
    }

    private string Error(string path) => Assert.ThrowsAny<Exception>(() => Wait(new PictoraJob(path).Execute())).Message;

    private async Task Serve()
    {
        while (_server.IsListening)
        {
            try
            {
                var context = await _server.GetContextAsync();
                Interlocked.Increment(ref _requests);
                // A client that refuses the answer may hang up in the middle of it; the error is
                // caught inside the loop, so the next request is still served.
                await context.Response.OutputStream.WriteAsync(_answer);
                context.Response.Close();
            }
            catch (Exception error) when (error is HttpListenerException or ObjectDisposedException or IOException)
            {
                // The test is over, or the client has heard enough.
            }
        }
    }
}
