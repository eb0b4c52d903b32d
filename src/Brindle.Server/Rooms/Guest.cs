using Kestrova.Common.Data.Game.Rooms;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>A player's connection, as long as it lasts.</summary>
/// <param name="cutOff">Ends the connection. The player may come back over another one.</param>
internal sealed class Guest(IRoomGuest line, Action cutOff, TimeProvider clock)
{
    /// <summary>A line that is merely slow never gets this far behind.</summary>
    private const int MostUnsent = 200;

    private const int LinesPerSecond = 5;

    private int _unsent;
    private long _speaksSince;
    private int _linesSaid;

    public void Tell(Func<IRoomGuest, Task> tell)
    {
        var sending = tell(line);
        if (!sending.IsCompleted)
            Follow(sending).Forget();
    }

    public void CutOff() => cutOff();

    /// <returns>False for somebody who talks faster than anybody reads.</returns>
    public bool MaySpeak()
    {
        if (_linesSaid == 0 || clock.GetElapsedTime(_speaksSince) >= TimeSpan.FromSeconds(1))
            (_speaksSince, _linesSaid) = (clock.GetTimestamp(), 0);
        return ++_linesSaid <= LinesPerSecond;
    }

    /// <summary>What he doesn't take in waits in this server's memory.</summary>
    private async Task Follow(Task sending)
    {
        if (Interlocked.Increment(ref _unsent) == MostUnsent)
            CutOff();
        await sending.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        Interlocked.Decrement(ref _unsent);
    }
}
