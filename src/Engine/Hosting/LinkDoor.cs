using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Kestrova.Engine;

/// <summary>Where the open window takes the link with which the game was started once more on the same player's data. Only the same user gets in.</summary>
internal sealed class LinkDoor : IDisposable
{
    private const int LongestLink = 2000;

    /// <summary>How long a window may take to open, and a visitor to speak.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(2);

    private readonly CancellationTokenSource _closing = new();

    /// <param name="onLink">Called on the main thread.</param>
    public LinkDoor(Action<Uri> onLink) => Task.Run(() => Listen(link => MainThread.Post(() => onLink(link)), _closing.Token)).Forget();

    /// <summary>A file in the player's folder, but on Windows, where pipes have a place of their own.</summary>
    private static string Name => OperatingSystem.IsWindows()
        ? Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(PlayerData.Folder)))
        : PlayerData.PathOf("door");

    /// <returns>None for whatever is no web address, or too long for one.</returns>
    public static Uri? Read(string text) =>
        text.Length <= LongestLink && Uri.TryCreate(text, UriKind.Absolute, out var link) && link.Scheme is "http" or "https" ? link : null;

    /// <summary>Tells whether the open window took it.</summary>
    public static bool TryHandOver(Uri link)
    {
        try
        {
            using var visitor = new NamedPipeClientStream(".", Name, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            visitor.Connect(s_patience);
            visitor.Write(Encoding.UTF8.GetBytes(link.AbsoluteUri));
            return true;
        }
        catch (Exception exception) when (exception is TimeoutException || IsClosed(exception))
        {
            EngineLog.Warning($"The open window takes no link: {exception.Message}");
            return false;
        }
    }

    public void Dispose()
    {
        _closing.Cancel();
        _closing.Dispose();
    }

    private static async Task Listen(Action<Uri> onLink, CancellationToken closing)
    {
        try
        {
            // One door for all visitors: whoever waits before it while another speaks must not be forgotten.
            using var door = new NamedPipeServerStream(
                Name, PipeDirection.In, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            if (!OperatingSystem.IsWindows())
                File.SetUnixFileMode(Name, UnixFileMode.UserRead | UnixFileMode.UserWrite);
            while (true)
            {
                if (await Receive(door, closing).ConfigureAwait(false) is { } link)
                    onLink(link);
            }
        }
        catch (Exception exception) when (closing.IsCancellationRequested || IsClosed(exception))
        {
            if (!closing.IsCancellationRequested)
                EngineLog.Warning($"Links can't be handed to this window: {exception.Message}");
        }
    }

    private static async Task<Uri?> Receive(NamedPipeServerStream door, CancellationToken closing)
    {
        try
        {
            await door.WaitForConnectionAsync(closing).ConfigureAwait(false);
        }
        catch (UnauthorizedAccessException)
        {
            return null; // another user
        }

        using var limit = CancellationTokenSource.CreateLinkedTokenSource(closing);
        limit.CancelAfter(s_patience);
        try
        {
            var said = new byte[LongestLink + 1];
            var length = await door.ReadAtLeastAsync(said, said.Length, throwOnEndOfStream: false, limit.Token).ConfigureAwait(false);
            return Read(Encoding.UTF8.GetString(said, 0, length));
        }
        catch (Exception exception) when (!closing.IsCancellationRequested && exception is OperationCanceledException or IOException)
        {
            return null; // he went, or never spoke
        }
        finally
        {
            door.Disconnect();
        }
    }

    /// <summary>There is no such place here, or it belongs to somebody else, or its path is too long.</summary>
    private static bool IsClosed(Exception exception) =>
        exception is IOException or UnauthorizedAccessException or ArgumentException or PlatformNotSupportedException or System.Net.Sockets.SocketException;
}
