/*
 * Gives EventHandlerFunction the event name for a Facebook login; it performs no login itself and
 * adds only the default wiring.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILoginFacebookHandlerFunction"/>
public sealed class LoginFacebookHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILoginFacebookHandlerFunction
{
    public static LoginFacebookHandlerFunction Default => new(BrindleEvents.LoginFacebook, new AnalyticsManager());
}
