/*
 * Gives EventHandlerFunction the event name for the click on watching ads in the low balance
 * dialog; this class neither starts an ad nor grants a reward.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="INotEnoughBalanceDialogWatchAdsClickHandlerFunction"/>
public sealed class NotEnoughBalanceDialogWatchAdsClickHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), INotEnoughBalanceDialogWatchAdsClickHandlerFunction
{
    public static NotEnoughBalanceDialogWatchAdsClickHandlerFunction Default => new(BrindleEvents.NotEnoughBalanceDialogWatchAdsClick, new AnalyticsManager());
}
