/*
 * Logs the opening of the chat panel as one event without arguments, calling the analytics manager
 * directly rather than through EventHandlerFunction; Default supplies the name.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IChatPanelOpenHandlerFunction"/>
public sealed class ChatPanelOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IChatPanelOpenHandlerFunction
{
    public static ChatPanelOpenHandlerFunction Default => new(BrindleEvents.ChatPannelOpen, new AnalyticsManager());

    public void Execute() => analyticsManager.LogRegularEvent(eventName);
}
