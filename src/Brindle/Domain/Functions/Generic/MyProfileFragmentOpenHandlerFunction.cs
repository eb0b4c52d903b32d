/*
 * Gives EventHandlerFunction two names: the page's own event, which the caller can choose, and
 * ProfileOpen, which is fixed here whatever name is passed in.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IMyProfileFragmentOpenHandlerFunction"/>
public sealed class MyProfileFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager, BrindleEvents.ProfileOpen), IMyProfileFragmentOpenHandlerFunction
{
    public static MyProfileFragmentOpenHandlerFunction Default => new(BrindleEvents.MyProfileFragmentOpen, new AnalyticsManager());
}
