namespace Kestrova.Common.Domain.Functions;

/// <summary>The main menu shows the lobbies.</summary>
public interface ILobbyFragmentOpenHandlerFunction
{
    void Execute();
}
