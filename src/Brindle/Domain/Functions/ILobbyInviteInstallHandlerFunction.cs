namespace Kestrova.Common.Domain.Functions;

/// <summary>An invitation has brought a new player.</summary>
public interface ILobbyInviteInstallHandlerFunction
{
    void Execute();
}
