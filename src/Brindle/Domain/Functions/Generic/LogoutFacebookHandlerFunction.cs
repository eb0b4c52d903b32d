/*
 * Gives EventHandlerFunction the event name for a Facebook logout; it ends no session itself, and
 * Default returns a new instance per read.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILogoutFacebookHandlerFunction"/>
public sealed class LogoutFacebookHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILogoutFacebookHandlerFunction
{
    public static LogoutFacebookHandlerFunction Default => new(BrindleEvents.LogoutFacebook, new AnalyticsManager());
}
