namespace Kestrova.Nimbal.Data.Games;

/// <summary>The journal of finished games on this device.</summary>
public interface IGamesResultsRepository
{
    /// <summary>Records a finished game and answers the new result's id.</summary>
    string CreateGameResult(GameResultRawData result);

    void DeleteGameResults(string userId);

    /// <summary>Deletes the results last changed before the given time.</summary>
    void DeleteGameResults(string userId, DateTime deprecationDate);
}
