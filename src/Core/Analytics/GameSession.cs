using Kestrova.Engine;

namespace Kestrova.Core.Analytics;

/// <summary>Numbers the runs of the application.</summary>
public interface ISession
{
    /// <summary>Gives the next run the next number; this one keeps its own.</summary>
    void StartSession();

    int GetSession();

    bool IsFirstSession();
}

/// <summary>Keeps the number of the next run in the preferences.</summary>
public sealed class GameSession : ISession
{
    private const string DataSessionKey = "ncg-ngs-session-id";

    public int Id { get; } = CreateSessionId();

    public void StartSession() => Preferences.SetInt(DataSessionKey, Id + 1);

    public int GetSession() => Id;

    public bool IsFirstSession() => Id == 0;

    private static int CreateSessionId() => Preferences.GetInt(DataSessionKey);
}
