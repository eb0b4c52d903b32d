/*
 * Logs that the consent dialog was shown, by the inherited Execute and without arguments; the
 * answer given there is reported by AppodealConsentDialogResultHandlerFunction under its own
 * event.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IAppodealConsentDialogOpenHandlerFunction"/>
public sealed class AppodealConsentDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IAppodealConsentDialogOpenHandlerFunction
{
    public static AppodealConsentDialogOpenHandlerFunction Default => new(BrindleEvents.AppodealConsentDialogOpen, new AnalyticsManager());
}
