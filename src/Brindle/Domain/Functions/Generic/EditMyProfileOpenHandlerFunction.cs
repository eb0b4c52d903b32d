/*
 * Logs the opening of the profile editor as a single event without arguments; sending is left to
 * the base class, the name to Default.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IEditMyProfileOpenHandlerFunction"/>
public sealed class EditMyProfileOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IEditMyProfileOpenHandlerFunction
{
    public static EditMyProfileOpenHandlerFunction Default => new(BrindleEvents.EditMyProfileOpen, new AnalyticsManager());
}
