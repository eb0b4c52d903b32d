/*
 * Reports the answer given in the consent dialog, and so has its own Execute instead of the
 * argument-free one in EventHandlerFunction.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IAppodealConsentDialogResultHandlerFunction"/>
public sealed class AppodealConsentDialogResultHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IAppodealConsentDialogResultHandlerFunction
{
    public static AppodealConsentDialogResultHandlerFunction Default => new(BrindleEvents.AppodealConsentDialogResult, new AnalyticsManager());

    /// <summary>
    /// The answer goes out as a bool, not as text; nothing is stored or switched here.
    /// </summary>
    public void Execute(bool personalizedAdsEnabled) =>
        analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.PersonalizedAdsEnabled] = personalizedAdsEnabled });
}
