/*
 * Reports the opening of the achievement dialog through the inherited Execute, which sends one
 * event without arguments; Default pairs the event name with a new manager.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IAchievementDialogOpenHandlerFunction"/>
public sealed class AchievementDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IAchievementDialogOpenHandlerFunction
{
    public static AchievementDialogOpenHandlerFunction Default => new(BrindleEvents.AchievementDialogOpen, new AnalyticsManager());
}
