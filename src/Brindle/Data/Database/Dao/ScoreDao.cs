/*
 * Stores bare score ids, where REPLACE lets an id that clashes with a stored one take its place.
 */
namespace Kestrova.Common.Data.Database.Dao;

/// <summary>The scores that awards name.</summary>
public sealed class ScoreDao(ApplicationDatabase database) : DataAccessObject(database)
{
    public void Insert(string scoreId) => DB.Execute("REPLACE INTO SCORE(ID) VALUES(?);", scoreId);

    public void Insert(IEnumerable<string> scoresId)
    {
        foreach (var scoreId in scoresId)
            Insert(scoreId);
    }
}
