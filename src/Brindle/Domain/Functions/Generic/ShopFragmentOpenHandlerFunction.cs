/*
 * Gives EventHandlerFunction the event name for the shop shown as a page, so that it can be told
 * from the shop dialog.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IShopFragmentOpenHandlerFunction"/>
public sealed class ShopFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IShopFragmentOpenHandlerFunction
{
    public static ShopFragmentOpenHandlerFunction Default => new(BrindleEvents.ShopFragmentOpen, new AnalyticsManager());
}
