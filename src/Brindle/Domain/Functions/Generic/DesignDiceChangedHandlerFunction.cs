/*
 * Reports a change of the dice design under its own event, though with the same Design argument as
 * the application's design, so the event name tells them apart.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IDesignDiceChangedHandlerFunction"/>
public sealed class DesignDiceChangedHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IDesignDiceChangedHandlerFunction
{
    public static DesignDiceChangedHandlerFunction Default => new(BrindleEvents.DesignDiceChanged, new AnalyticsManager());

    public void Execute(string designName) =>
        analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.Design] = designName });
}
