using System.Diagnostics;

namespace Kestrova.Crowd;

/// <summary>What the players have done and seen lately, so that a fault can be told together with what led to it.</summary>
internal sealed class Diary
{
    private const int Kept = 5000;
    private const int Told = 25;

    private readonly Queue<(TimeSpan Time, string Player, string Room, string Text)> _entries = [];
    private readonly long _start = Stopwatch.GetTimestamp();

    public void Note(string player, string room, string text)
    {
        _entries.Enqueue((Stopwatch.GetElapsedTime(_start), player, room, text));
        if (_entries.Count > Kept)
            _entries.Dequeue();
    }

    /// <summary>The last that happened to the player or in the room.</summary>
    public string Tell(string player, string room) => string.Join('\n', _entries
        .Where(entry => entry.Player == player || (room.Length > 0 && entry.Room == room))
        .TakeLast(Told)
        .Select(static entry => $"    {entry.Time.TotalSeconds,8:F3} s  {entry.Player,-4} {entry.Room,-36} {entry.Text}"));
}
