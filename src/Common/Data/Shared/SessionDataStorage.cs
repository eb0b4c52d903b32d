/*
 * Routes its static members to the GameSession that a PerGame holder supplies, so callers need no
 * instance; StartApplicationSessionAction starts the session before it asks about it.
 */
using Kestrova.Core.Analytics;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Data.Shared;

/// <summary>The number of this run, read once.</summary>
public static class SessionDataStorage
{
    private static readonly PerGame<GameSession> s_session = new(static () => new());

    public static bool IsFirstSession => Session.IsFirstSession();

    public static int SessionId => Session.GetSession();

    private static GameSession Session => s_session.Value;

    public static void StartSession() => Session.StartSession();
}
