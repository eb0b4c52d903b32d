namespace Kestrova.Brindle.Server.Competitions;

/// <summary>A game that a simulated rival has played.</summary>
/// <param name="EndedAt">In seconds since 1970.</param>
/// <param name="Score">0 for a lost one.</param>
/// <param name="Kind">A number that tells which game it was.</param>
internal readonly record struct RivalGame(long EndedAt, int Score, int Kind)
{
    /// <summary>Two of them are won by who wins the game, and one by who loses it.</summary>
    public const int Rounds = 3;

    public const int Seconds = 4 * 60;
}
