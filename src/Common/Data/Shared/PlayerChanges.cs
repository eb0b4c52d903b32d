using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Data.Shared;

/// <summary>Signals that the player signed in or out, whatever the game's own record of players looks like.</summary>
internal static class PlayerChanges
{
    private static readonly PerGame<EventsSource> s_source = new(static () => new());

    public static ISource Source => s_source.Value;

    public static void Report() => s_source.Value.Accept();
}
