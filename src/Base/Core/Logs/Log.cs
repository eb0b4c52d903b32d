/*
 * Filters messages by the engine's debug flag and hands them to EngineLog, which does the writing.
 * The Public methods and the exception overload of Error skip that filter.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Logs;

/// <summary>The program's log: public lines are written in every build, the others in debug builds only.</summary>
public static class Log
{
    /// <summary>
    /// Read anew at each call, so a change of EngineLog.IsDebug takes effect at once, in release
    /// builds too.
    /// </summary>
    public static bool IsLoggerActive => EngineLog.IsDebug;

    public static void PublicInfo(string message) => EngineLog.Info(message);

    public static void Info(string message)
    {
        if (IsLoggerActive)
            EngineLog.Info(message);
    }

    public static void Message(string message) => Info(message);

    public static void Warning(string message)
    {
        if (IsLoggerActive)
            EngineLog.Warning(message);
    }

    public static void Warning(Exception exception)
    {
        if (IsLoggerActive)
            EngineLog.Warning(exception);
    }

    public static void PublicWarning(string message) => EngineLog.Warning(message);

    public static void PublicWarning(Exception exception) => EngineLog.Warning(exception);

    /// <summary>
    /// Unlike the overload for exceptions, this one is dropped while the logger is inactive.
    /// </summary>
    public static void Error(string message)
    {
        if (IsLoggerActive)
            EngineLog.Error(message);
    }

    /// <summary>Written in every build.</summary>
    public static void Error(Exception exception) => EngineLog.Error(exception);
}
