using Kestrova.Core.Analytics;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Shared;

/// <summary>The number of this run, read once.</summary>
public static class SessionDataStorage
{
    private static readonly Lock s_syncRoot = new();
    private static GameHost? s_host;
    private static ISession? s_session;

    public static bool IsFirstSession => Session.IsFirstSession();

    public static int SessionId => Session.GetSession();

    private static ISession Session
    {
        get
        {
            lock (s_syncRoot)
            {
                if (s_session is null || s_host != GameHost.Current)
                    (s_host, s_session) = (GameHost.Current, new GameSession());
                return s_session;
            }
        }
    }

    public static void StartSession() => Session.StartSession();
}
