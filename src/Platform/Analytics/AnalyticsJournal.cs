/*
 * Buffers one JSON line per event in memory and appends the lines to the file in the background,
 * fifty at a time. Two locks divide the work: _gate guards the buffer briefly, while _writing
 * keeps writers in turn during the slow disk work. Where both are held, _writing is taken first. A
 * rest of fewer than fifty lines waits in memory until Close writes it.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Kestrova.Engine;

namespace Kestrova.Platform.Analytics;

/// <summary>A file with a line for each thing that the services were told. When it is full it becomes the old one, and the one before that goes.</summary>
internal sealed class AnalyticsJournal(string path)
{
    private const int LinesAtOnce = 50;
    private const int MaxBytes = 256 * 1024;

    private readonly Lock _gate = new();
    private readonly Lock _writing = new();
    private List<string> _lines = [];
    private bool _isClosed;

    public void Add(AnalyticsEvent received)
    {
        var line = ToJson(received);
        lock (_gate)
        {
            _lines.Add(line);
            // The remainder starts one task at 50, 100 and so on, so a slow writer does not get
            // another task for every line added meanwhile.
            if (_lines.Count % LinesAtOnce != 0)
                return;
        }

        Task.Run(Write).Forget();
    }

    public void Close()
    {
        lock (_writing)
        {
            // Write enters _writing again, which the lock allows its own thread. The flag must
            // follow, or this last Write would drop its lines.
            Write();
            _isClosed = true;
        }
    }

    private static string ToJson(AnalyticsEvent received)
    {
        var args = new JsonObject();
        foreach (var (name, value) in received.Args)
            args[name] = Convert.ToString(value, CultureInfo.InvariantCulture);
        return new JsonObject
        {
            ["time"] = WallClock.UtcNow.ToString("s", CultureInfo.InvariantCulture),
            ["service"] = received.Service.ToString(),
            ["kind"] = received.Kind.ToString(),
            ["name"] = received.Name,
            ["args"] = args,
        }.ToJsonString();
    }

    private void Write()
    {
        lock (_writing)
        {
            // Taken inside _writing, so that batches reach the file in the order they were taken.
            var lines = Take();
            if (_isClosed || lines.Count == 0)
                return;
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                foreach (var some in lines.Chunk(LinesAtOnce)) // many may have waited
                {
                    // The size is read afresh before each chunk, so the file can pass 262144 bytes
                    // by one chunk at most.
                    if (new FileInfo(path) is { Exists: true, Length: > MaxBytes })
                        File.Move(path, path + ".old", overwrite: true);
                    File.AppendAllLines(path, some);
                }
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                EngineLog.Warning($"The analytics journal can not be written: {error.Message}");
            }
        }
    }

    private List<string> Take()
    {
        lock (_gate)
        {
            var lines = _lines;
            _lines = [];
            return lines;
        }
    }
}
