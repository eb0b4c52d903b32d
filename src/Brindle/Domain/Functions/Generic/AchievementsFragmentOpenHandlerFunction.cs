/*
 * Reports that the achievements fragment was opened; with no older names passed to the base, a
 * call to Execute sends exactly one event, the one Default names.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IAchievementsFragmentOpenHandlerFunction"/>
public sealed class AchievementsFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IAchievementsFragmentOpenHandlerFunction
{
    public static AchievementsFragmentOpenHandlerFunction Default => new(BrindleEvents.AchievementsFragmentOpen, new AnalyticsManager());
}
