namespace Kestrova.Common.Domain.Functions;

/// <summary>The player invites somebody.</summary>
public interface ILobbyInviteSendHandlerFunction
{
    void Execute();
}
