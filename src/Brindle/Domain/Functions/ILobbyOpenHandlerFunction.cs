namespace Kestrova.Common.Domain.Functions;

/// <summary>The player enters a lobby.</summary>
public interface ILobbyOpenHandlerFunction
{
    void Execute();
}
