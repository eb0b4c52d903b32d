/*
 * Keeps the classic game's save, results and statistics, and those of the daily challenges, in the
 * back end's services. Writes go through Try, which turns an exception into a logged warning and
 * ServerError; reads go through Read, which turns it into null. StoreTogether lets a caller group
 * several writes. Saves travel as JSON made and read by the injected mappers, and a stored classic
 * save is announced through a source shared by all instances.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Features.DailyChallenges;
using Kestrova.Nimbal.Features.Games;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Repositories;

/// <summary>Hands games, results and statistics to the back end. A failure of the back end is logged and goes no further.</summary>
public sealed class ZandleGameRepository(
    IGamePreviewMapper gamePreviewMapper,
    ISerializableGameSaveMapper serializableGameSaveMapper,
    IGameSaveMapper gameSaveMapper,
    INimbalApplication nimbalApplication) : IZandleGameRepository
{
    /// <summary>
    /// Serves as save id and as game id, so the classic game has a single save.
    /// </summary>
    private const string ClassicGameId = "classic";

    /// <summary>Shared, so that the menus hear of a game saved through any instance.</summary>
    private static readonly EventsSource s_gameSaveChangedEventEmitter = new();

    private readonly IGamesService _gamesService = nimbalApplication.GetGamesService();
    private readonly IDailyChallengesService _dailyChallengesService = nimbalApplication.GetDailyChallengesService();

    public ISource OnGameSaveChanged() => s_gameSaveChangedEventEmitter;

    /// <summary>
    /// Null can mean no save, an empty one or one that failed to load; HasUnreadableGameSave tells
    /// the last from the others.
    /// </summary>
    public GameSave? GetGameSave() =>
        Read(() => _gamesService.GetGameSave(ClassicGameId)?.Data);

    public bool HasUnreadableGameSave()
    {
        // Starts as true so that a failed lookup counts as unreadable: if it throws, the
        // assignment never happens. If the lookup works but finds no text, this becomes false, and
        // so does the answer.
        var hasText = true;
        Try(() => hasText = _gamesService.GetGameSave(ClassicGameId)?.Data is { Length: > 0 });
        return hasText && GetGameSave() is null;
    }

    public void SaveGame(GameSave gameData) => Try(() =>
    {
        _gamesService.SaveGame(ClassicGameId, ClassicGameId, ToJson(gameData));
        // Reached only once the save has gone through, as an exception above skips it.
        s_gameSaveChangedEventEmitter.Accept();
    });

    /// <summary>
    /// The result is dropped, so a failed deletion shows only in the log.
    /// </summary>
    public void DeleteGameSave() => Try(() => _gamesService.DeleteGameSave(ClassicGameId));

    /// <summary>Always true: the back end looks after its own synchronisation.</summary>
    public bool IsGameSaveSynced() => true;

    public Task SyncGameSave() => Task.CompletedTask;

    public OperationResult SaveGameResult(GameStatistics gameStatistics) =>
        Try(() => _gamesService.SaveGameResult(ClassicGameId, gamePreviewMapper.Map(gameStatistics)));

    public OperationResult SaveGameStatistics(GameStatistics gameStatistics) =>
        Try(() => _gamesService.SaveGameStatistics(ClassicGameId, gamePreviewMapper.Map(gameStatistics)));

    /// <summary>
    /// Without a game an empty text is stored, which Read later turns back into null, so the day
    /// keeps its progress but has no game to resume.
    /// </summary>
    public OperationResult SaveDailyChallengeResult(DateTime day, int progress, GameSave? gameData) =>
        Try(() => _dailyChallengesService.SaveDailyChallengeResult(
            new(day, progress, ClassicGameId, gameData is null ? string.Empty : ToJson(gameData))));

    public GameSave? GetDailyChallengeGameSave(DateTime day) =>
        Read(() => _dailyChallengesService.GetDailyChallengeGameSave(day)?.Data);

    public OperationResult StoreTogether(Action store)
    {
        // Tells a joint write that never began from one that failed on the way. Only the first is
        // made up for below; repeating the second could store a part twice.
        var hasRun = false;
        var result = Try(() => _gamesService.StoreTogether(() =>
        {
            hasRun = true;
            store();
        }));

        if (hasRun)
            return result;

        // Without a database each part finds out by itself, and the game goes on.
        store();
        // Says only that the action returned; parts that failed inside it through Try have given
        // their own results.
        return OperationResult.Success;
    }

    /// <summary>
    /// A mode without a hint text gets an empty one and a warning in the log, not an exception.
    /// </summary>
    public string GetGameHintDescription(GameMode gameMode)
    {
        switch (gameMode)
        {
            case GameMode.Bomb:
                return StringId.GameExplodeNumberMessage.ToText();
            case GameMode.Swap:
                return StringId.GameSwapNumbersMessage.ToText();
            case GameMode.Eraser:
                return StringId.GameCrossNumberMessage.ToText();
            default:
                Log.PublicWarning($"IZandleGameRepository.GetGameHintDescription: game mode '{gameMode}' is not supported!");
                return string.Empty;
        }
    }

    /// <summary>
    /// ServerError stands for each kind of exception, including one thrown while mapping the data
    /// before the service is called.
    /// </summary>
    private static OperationResult Try(Action action)
    {
        try
        {
            action();
            return OperationResult.Success;
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return OperationResult.ServerError;
        }
    }

    private string ToJson(GameSave gameSave) => serializableGameSaveMapper.Map(gameSave).ToJson();

    /// <summary>
    /// Reading and mapping share one try block, so a text the mapper throws on gives null just as a
    /// failed lookup does, both with a warning. A missing or empty text gives null silently.
    /// </summary>
    private GameSave? Read(Func<string?> readData)
    {
        try
        {
            // The day of a finished challenge is stored with an empty text.
            return readData() is { Length: > 0 } data ? gameSaveMapper.Map(data) : null;
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return null;
        }
    }
}
