using Kestrova.Engine;

namespace Kestrova.Common.Domain.Entities;

/// <summary>One line of a game's log. Lines of several logs are in order when sorted by their number.</summary>
public sealed class LogMessage(string message, string details)
{
    private static ulong s_count;

    public ulong Id { get; } = Interlocked.Increment(ref s_count) - 1;

    public DateTime Time { get; } = WallClock.UtcNow;

    public string Message { get; } = message;

    public string Details { get; } = details;

    public override string ToString() => $"[{Id}][{Time}][{Time.Ticks}] {Message}\n{Details}";
}
