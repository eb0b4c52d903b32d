/*
 * Logs a single event without arguments when the player chooses to play on, the counterpart of
 * QuitGameDialogResultLeaveHandlerFunction, with a different default event name.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IQuitGameDialogResultPlayHandlerFunction"/>
public sealed class QuitGameDialogResultPlayHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IQuitGameDialogResultPlayHandlerFunction
{
    public static QuitGameDialogResultPlayHandlerFunction Default => new(BrindleEvents.QuitGameDialogResultPlay, new AnalyticsManager());

    public void Execute() => analyticsManager.LogRegularEvent(eventName);
}
