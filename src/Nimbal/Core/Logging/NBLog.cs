using Kestrova.Engine;

namespace Kestrova.Nimbal.Core.Logging;

/// <summary>The framework's log: public lines are written always, the others in debug builds only.</summary>
public static class NBLog
{
    public const string LogPrefix = "[NBLOG] ";

    public static bool IsLoggerActive => EngineLog.IsDebug;

    public static void LogMessage(string message)
    {
        if (IsLoggerActive)
            LogPublicMessage(message);
    }

    public static void LogPublicMessage(string message) => EngineLog.Info(LogPrefix + message);

    public static void LogWarning(string message)
    {
        if (IsLoggerActive)
            LogPublicWarning(message);
    }

    public static void LogPublicWarning(string message) => EngineLog.Warning(LogPrefix + message);

    public static void LogPublicWarning(Exception exception) => EngineLog.Warning(exception);

    public static void LogError(string message) => EngineLog.Error(LogPrefix + message);

    public static void LogError(Exception exception) => EngineLog.Error(exception);
}
