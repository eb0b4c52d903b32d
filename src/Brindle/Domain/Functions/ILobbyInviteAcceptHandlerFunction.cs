namespace Kestrova.Common.Domain.Functions;

/// <summary>The player follows a friend's invitation.</summary>
public interface ILobbyInviteAcceptHandlerFunction
{
    void Execute();
}
