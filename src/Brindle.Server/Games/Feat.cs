namespace Kestrova.Brindle.Server.Games;

/// <summary>What achievements are given for.</summary>
public enum Feat
{
    GamesPlayed,
    GamesWon,
    RoundsWon,
    Points,
    HoursPlayed,

    /// <summary>How many of the games were won at least once.</summary>
    VariantsWon,
}
