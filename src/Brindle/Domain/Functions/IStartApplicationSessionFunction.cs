namespace Kestrova.Common.Domain.Functions;

/// <summary>Counts a start of the game and reports how faithfully the player returns. Call it once a run.</summary>
public interface IStartApplicationSessionFunction
{
    void Execute();
}
