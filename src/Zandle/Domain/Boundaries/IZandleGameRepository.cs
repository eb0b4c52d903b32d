using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>Keeps games, their results and statistics.</summary>
public interface IZandleGameRepository
{
    /// <summary>Fires after the classic game was saved.</summary>
    ISource OnGameSaveChanged();

    /// <summary>The classic game to go on with.</summary>
    GameSave? GetGameSave();

    /// <summary>True when a classic game is stored, or may be, that <see cref="GetGameSave"/> cannot give.</summary>
    bool HasUnreadableGameSave();

    void SaveGame(GameSave gameData);

    void DeleteGameSave();

    bool IsGameSaveSynced();

    Task SyncGameSave();

    OperationResult SaveGameResult(GameStatistics gameStatistics);

    OperationResult SaveGameStatistics(GameStatistics gameStatistics);

    /// <param name="progress">0 to 100; 100 completes the day.</param>
    OperationResult SaveDailyChallengeResult(DateTime day, int progress, GameSave? gameData);

    GameSave? GetDailyChallengeGameSave(DateTime day);

    /// <summary>
    /// What is stored meanwhile, through any repository, is stored as one: a game killed in between leaves all of it or nothing.
    /// </summary>
    OperationResult StoreTogether(Action store);

    /// <summary>What to tap in a mode, for the player.</summary>
    string GetGameHintDescription(GameMode gameMode);
}
