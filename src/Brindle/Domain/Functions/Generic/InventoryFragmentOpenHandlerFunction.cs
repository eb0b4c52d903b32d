/*
 * Reports the opening of the inventory fragment twice per call: DesignDialogOpen goes out first as
 * the older name, then the name given to the constructor.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IInventoryFragmentOpenHandlerFunction"/>
public sealed class InventoryFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager, BrindleEvents.DesignDialogOpen), IInventoryFragmentOpenHandlerFunction
{
    public static InventoryFragmentOpenHandlerFunction Default => new(BrindleEvents.InventoryFragmentOpen, new AnalyticsManager());
}
