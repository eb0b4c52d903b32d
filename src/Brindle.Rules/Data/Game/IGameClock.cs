namespace Kestrova.Common.Data.Game;

/// <summary>The time at the table. A window's frames or a server's timers may stand behind it.</summary>
public interface IGameClock
{
    /// <summary>Seconds since some moment before the game.</summary>
    float Time { get; }

    /// <summary>How fast the game runs; 1 is a person's pace.</summary>
    float TimeScale { get; }

    /// <summary>Waits in real time. Whoever awaits it goes on where he was: on the main thread, or in the table's own scheduler.</summary>
    Task Wait(TimeSpan time);
}
