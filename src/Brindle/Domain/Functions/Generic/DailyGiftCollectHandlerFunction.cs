/*
 * Logs the collecting of a daily gift as one regular event under the name given at construction;
 * Default supplies that name and a new manager.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IDailyGiftCollectHandlerFunction"/>
public sealed class DailyGiftCollectHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IDailyGiftCollectHandlerFunction
{
    public static DailyGiftCollectHandlerFunction Default => new(BrindleEvents.DailyGiftCollect, new AnalyticsManager());

    public void Execute(bool multiply) =>
        analyticsManager.LogRegularEvent(eventName);
}
