/*
 * Gives EventHandlerFunction the event name for the opened low balance dialog; the balance is
 * neither read nor passed on here, only the name.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="INotEnoughBalanceDialogOpenHandlerFunction"/>
public sealed class NotEnoughBalanceDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), INotEnoughBalanceDialogOpenHandlerFunction
{
    public static NotEnoughBalanceDialogOpenHandlerFunction Default => new(BrindleEvents.NotEnoughBalanceDialogOpen, new AnalyticsManager());
}
