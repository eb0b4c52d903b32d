namespace Kestrova.Nimbal.Data.Games;

/// <summary>The games whose statistics are kept, the all-games "summary" among them.</summary>
public interface IGamesRepository
{
    IReadOnlyList<string> GetGames();
}
