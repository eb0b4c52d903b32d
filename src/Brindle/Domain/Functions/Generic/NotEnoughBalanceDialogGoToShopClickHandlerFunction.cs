/*
 * Gives EventHandlerFunction the event name for the step from the low balance dialog to the shop;
 * opening the shop itself is left to other code.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="INotEnoughBalanceDialogGoToShopClickHandlerFunction"/>
public sealed class NotEnoughBalanceDialogGoToShopClickHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), INotEnoughBalanceDialogGoToShopClickHandlerFunction
{
    public static NotEnoughBalanceDialogGoToShopClickHandlerFunction Default => new(BrindleEvents.NotEnoughBalanceDialogGoToChopClick, new AnalyticsManager());
}
