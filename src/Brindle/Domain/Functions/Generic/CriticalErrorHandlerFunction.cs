/*
 * Reports a critical error to the event repository directly, without the analytics manager, and
 * guards against exceptions that cannot be turned into text.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ICriticalErrorHandlerFunction"/>
public sealed class CriticalErrorHandlerFunction(string eventName, IEventsRepository appmetrica) : ICriticalErrorHandlerFunction
{
    public static CriticalErrorHandlerFunction Default => new(BrindleEvents.CriticalError, new AppmetricaRepositrory());

    public void Execute(string details, Exception exception)
    {
        var args = new Dictionary<string, object> { [BrindleEvents.Args.Placement] = details };
        try
        {
            // ToString can itself throw, as when the exception is null; the event then still goes
            // out, with the placement set earlier but no message.
            args[BrindleEvents.Args.Message] = exception.ToString();
        }
        catch (Exception unreadable)
        {
            Log.Warning(unreadable);
        }

        appmetrica.LogEvent(eventName, args);
    }
}
