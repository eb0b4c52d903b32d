/*
 * Passes what the web host logs on to EngineLog, whatever its category: one object is both
 * provider and logger and holds no state. Log drops entries below Warning and sends Warning itself
 * to EngineLog.Warning, higher levels to EngineLog.Error.
 */
using Kestrova.Engine;
using Microsoft.AspNetCore.SignalR;
using LogLevel = Microsoft.Extensions.Logging.LogLevel;

namespace Kestrova.Brindle.Server.Hosting;

/// <summary>Leads what the web host reports into the game's own log.</summary>
internal sealed class GameLog : ILoggerProvider, ILogger
{
    public ILogger CreateLogger(string categoryName) => this;

    public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;

    public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel.Warning;

    public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
        // A hub's refusal is meant for the client alone.
        if (!IsEnabled(logLevel) || exception is HubException)
            return;

        // The exception is appended in full, with its stack trace, because the usual formatters
        // leave it out of their text.
        var message = exception is null ? formatter(state, null) : $"{formatter(state, exception)} {exception}";
        if (logLevel == LogLevel.Warning)
            EngineLog.Warning(message);
        else
            EngineLog.Error(message);
    }

    public void Dispose()
    {
    }
}
