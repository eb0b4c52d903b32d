namespace Kestrova.Common.Domain.Functions;

/// <summary>The player writes in a lobby.</summary>
public interface ILobbyChatMessageSendHandlerFunction
{
    void Execute();
}
