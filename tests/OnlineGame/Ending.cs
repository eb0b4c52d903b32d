namespace Kestrova.OnlineGame;

/// <summary>What one player saw of the game, from its first tile to the server's payment.</summary>
/// <param name="Rounds">Who won each round, and how many points both had then.</param>
/// <param name="ChipsGained">Less than nothing where the price was lost.</param>
/// <param name="Seconds">How long the game took.</param>
internal sealed record Ending(string PlayerId, string OpponentId, bool HasWon, long ChipsGained, double Seconds, IReadOnlyList<string> Rounds)
{
    /// <exception cref="InvalidDataException">It was not one game with one winner.</exception>
    public static void Compare(Ending one, Ending other)
    {
        Demand(one.OpponentId == other.PlayerId && other.OpponentId == one.PlayerId, "They did not play each other");
        Demand(one.Rounds.Count > 0 && one.Rounds.SequenceEqual(other.Rounds), "They saw different rounds");
        Demand(one.Seconds > 0 && Math.Abs(one.Seconds - other.Seconds) < 0.01, "They were told different playing times");
        Demand(one.HasWon != other.HasWon, "There is not one winner");
        var (winner, loser) = one.HasWon ? (one, other) : (other, one);
        Demand(winner.ChipsGained > 0 && loser.ChipsGained < 0, "The prize was not paid by the loser to the winner");

        void Demand(bool isRight, string complaint)
        {
            if (!isRight)
                throw new InvalidDataException($"{complaint}:\n{one}\n{string.Join('\n', one.Rounds)}\n{other}\n{string.Join('\n', other.Rounds)}");
        }
    }
}
