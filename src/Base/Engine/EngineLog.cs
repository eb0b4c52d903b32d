namespace Kestrova.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>The engine's log console: one line a message on the error stream, and an event for whoever wants to read along.</summary>
public static class EngineLog
{
    private static readonly Lock s_writing = new();

    /// <summary>Raised for every line, on the thread that wrote it.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>True when this is a debug build, or when KESTROVA_DEBUG is 1.</summary>
    public static bool IsDebug { get; set; } =
#if DEBUG
        true;
#else
        Environment.GetEnvironmentVariable("KESTROVA_DEBUG") == "1";
#endif

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Warning(Exception exception) => Write(LogLevel.Warning, exception.ToString());

    public static void Error(string message) => Write(LogLevel.Error, message);

    public static void Error(Exception exception) => Write(LogLevel.Error, exception.ToString());

    private static void Write(LogLevel level, string message)
    {
        lock (s_writing)
        {
            try
            {
                Console.Error.WriteLine(level switch
                {
                    LogLevel.Info => message,
                    LogLevel.Warning => $"warning: {message}",
                    _ => $"error: {message}",
                });
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ObjectDisposedException)
            {
                // The stream may lead to a full disk. Whoever reports something must not fail of it.
            }
        }

        Written?.Invoke(level, message);
    }
}
