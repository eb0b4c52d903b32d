using Kestrova.Core.Logs;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Features.Games;

namespace Kestrova.Common.Data.Saves;

/// <summary>Keeps saved games of one kind with the player's account.</summary>
public interface IGameSaveService<TSaveGame>
    where TSaveGame : JsonObject
{
    /// <summary>None when there is none.</summary>
    TSaveGame? GetGameSave(string saveId);

    /// <param name="saveId">Also the id of the game that it belongs to.</param>
    void SaveGame(string saveId, TSaveGame gameSave);

    void DeleteGameSave(string saveId);
}

/// <inheritdoc />
public sealed class GameSaveService<TSerializableGameSave>(INimbalApplication nimbalApplication) : IGameSaveService<TSerializableGameSave>
    where TSerializableGameSave : JsonObject
{
    private readonly IGamesService _gamesService = nimbalApplication.GetGamesService();

    public TSerializableGameSave? GetGameSave(string saveId) =>
        _gamesService.GetGameSave(saveId) is { Data.Length: > 0 } save ? JsonObject.FromJson<TSerializableGameSave>(save.Data) : null;

    public void SaveGame(string saveId, TSerializableGameSave gameSave) => _gamesService.SaveGame(saveId, saveId, gameSave.ToJson());

    public void DeleteGameSave(string saveId)
    {
        try
        {
            _gamesService.DeleteGameSave(saveId);
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
        }
    }
}
