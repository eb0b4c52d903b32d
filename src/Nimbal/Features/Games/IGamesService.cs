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

    /// <summary>What is stored meanwhile, through any service, is stored as one: a game killed in between leaves all of it or nothing.</summary>
    /// <remarks>An operation that fails within leaves out only itself.</remarks>
    void StoreTogether(Action store);
}
