/*
 * Logs a single event without arguments when the player chooses to leave in the quit dialog;
 * leaving the game is up to the caller.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IQuitGameDialogResultLeaveHandlerFunction"/>
public sealed class QuitGameDialogResultLeaveHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IQuitGameDialogResultLeaveHandlerFunction
{
    public static QuitGameDialogResultLeaveHandlerFunction Default => new(BrindleEvents.QuitGameDialogResultLeave, new AnalyticsManager());

    public void Execute() => analyticsManager.LogRegularEvent(eventName);
}
