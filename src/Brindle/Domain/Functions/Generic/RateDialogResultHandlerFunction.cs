/*
 * Logs the player's rating as one event whose Stars argument is the number exactly as the caller
 * gave it, so 4 is sent as the integer 4.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IRateDialogResultHandlerFunction"/>
public sealed class RateDialogResultHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IRateDialogResultHandlerFunction
{
    public static RateDialogResultHandlerFunction Default => new(BrindleEvents.RateDialogResult, new AnalyticsManager());

    public void Execute(int stars) =>
        analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.Stars] = stars });
}
