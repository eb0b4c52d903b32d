namespace Kestrova.Nimbal.Core.Entities;

/// <summary>The game ids that the framework itself knows.</summary>
public static class GameId
{
    /// <summary>The game whose statistics are the totals of all games.</summary>
    public const string Summary = "summary";
}
