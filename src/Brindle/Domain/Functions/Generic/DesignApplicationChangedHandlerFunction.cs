/*
 * Reports a change of the application's design, with the new design's name as the event's
 * argument.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IDesignApplicationChangedHandlerFunction"/>
public sealed class DesignApplicationChangedHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IDesignApplicationChangedHandlerFunction
{
    public static DesignApplicationChangedHandlerFunction Default => new(BrindleEvents.DesignApplicationChanged, new AnalyticsManager());

    /// <summary>
    /// Only reports: the design itself is neither applied nor stored by this call.
    /// </summary>
    public void Execute(string designName) =>
        analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.Design] = designName });
}
