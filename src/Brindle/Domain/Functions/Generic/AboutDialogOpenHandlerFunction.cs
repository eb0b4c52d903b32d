/*
 * Logs that the about dialog was opened: the inherited Execute sends the event name given here,
 * and Default supplies that name with a new manager.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IAboutDialogOpenHandlerFunction"/>
public sealed class AboutDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IAboutDialogOpenHandlerFunction
{
    public static AboutDialogOpenHandlerFunction Default => new(BrindleEvents.AboutDialogOpen, new AnalyticsManager());
}
