using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IChatPanelSendHandlerFunction"/>
public sealed class ChatPanelSendHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IChatPanelSendHandlerFunction
{
    public static ChatPanelSendHandlerFunction Default => new("chat_pannel_send", new AnalyticsManager());

    public void Execute(ChatMessageType messageType, string message) =>
        analyticsManager.LogRegularEvent(eventName, new() { ["type"] = messageType.ToString(), ["message"] = message });
}
