using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.Games;

/// <summary>The player's saved games, results and statistics.</summary>
public interface IGamesService
{
    GameSave? GetGameSave(string saveId);

    void SaveGame(string saveId, string gameId, string data);

    void DeleteGameSave(string saveId);

    void SaveGameResult(string gameId, IReadOnlyList<GamePropertyValue> gameStatistics);

    void ClearGameResults();

    void ClearGameResults(DateTime deprecationDate);

    void SaveGameStatistics(string gameId, IReadOnlyList<GamePropertyValue> gameStatistics);

    void ResetGameStatistics();
}
