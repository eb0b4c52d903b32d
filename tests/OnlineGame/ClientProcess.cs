/*
 * Starts this same executable again as a player and talks with it in lines over standard input and
 * output. The caller reads the ready line, says when to go, then reads the ending; the output is
 * consumed in that order.
 */
using System.Diagnostics;
using System.Text.Json;

namespace Kestrova.OnlineGame;

/// <summary>A player's process, as seen by the one that set both to play.</summary>
internal sealed class ClientProcess : IDisposable
{
    public const string PlayArgument = "play";

    private readonly Process _process;

    public ClientProcess(string name)
    {
        Name = name;
        _process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, PlayArgument)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
    }

    public string Name { get; }

    public void Say(string line) => _process.StandardInput.WriteLine(line);

    /// <returns>What follows the beginning on the first line that has it.</returns>
    public async Task<string> Read(string beginning, CancellationToken token)
    {
        // Lines that begin otherwise are dropped. ReadLineAsync gives null once the output is
        // closed, which means the player ended without the awaited line.
        while (await _process.StandardOutput.ReadLineAsync(token) is { } line)
        {
            if (line.StartsWith(beginning, StringComparison.Ordinal))
                return line[beginning.Length..];
        }

        throw new InvalidDataException($"{Name} gave up.");
    }

    public async Task<Ending> ReadEnding(CancellationToken token)
    {
        var ending = JsonSerializer.Deserialize<Ending>(await Read(Client.Ended, token))!;
        // A result alone is not enough: the player must also exit with code 0.
        await _process.WaitForExitAsync(token);
        return _process.ExitCode == 0 ? ending : throw new InvalidDataException($"{Name} ended with code {_process.ExitCode}.");
    }

    public void Dispose()
    {
        // Reached with a live process when the game failed or timed out.
        if (!_process.HasExited)
            _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }
}
