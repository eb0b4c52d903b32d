/*
 * Reports a message sent from the chat panel, along with its type and text.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IChatPanelSendHandlerFunction"/>
public sealed class ChatPanelSendHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IChatPanelSendHandlerFunction
{
    public static ChatPanelSendHandlerFunction Default => new(BrindleEvents.ChatPannelSend, new AnalyticsManager());

    /// <summary>
    /// The type is sent as its enum name, so renaming a ChatMessageType member changes the reported
    /// value; the message goes out unaltered.
    /// </summary>
    public void Execute(ChatMessageType messageType, string message) =>
        analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.Type] = messageType.ToString(), [BrindleEvents.Args.Message] = message });
}
