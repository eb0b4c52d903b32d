/*
 * Gives EventHandlerFunction the event name for the shop shown as a dialog, kept apart from the
 * shop page, which has its own event.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IShopDialogOpenHandlerFunction"/>
public sealed class ShopDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IShopDialogOpenHandlerFunction
{
    public static ShopDialogOpenHandlerFunction Default => new(BrindleEvents.ShopDialogOpen, new AnalyticsManager());
}
