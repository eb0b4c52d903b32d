using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>The player says something in the chat.</summary>
public interface IChatPanelSendHandlerFunction
{
    void Execute(ChatMessageType messageType, string message);
}
