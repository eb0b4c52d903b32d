/*
 * Logs that a lobby chat message was sent, but neither its type nor its text, unlike
 * ChatPanelSendHandlerFunction, which reports both.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyChatMessageSendHandlerFunction"/>
public sealed class LobbyChatMessageSendHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILobbyChatMessageSendHandlerFunction
{
    public static LobbyChatMessageSendHandlerFunction Default => new(BrindleEvents.LobbyChatMessageSend, new AnalyticsManager());
}
