namespace Kestrova.Brindle.Server.Games;

/// <summary>A game that its player has paid for, and that has no result yet.</summary>
/// <param name="Id">The request that paid for it; that of a game with people is their room.</param>
/// <param name="Outcome">None where no room has seen the end.</param>
internal sealed record PaidGame(string Id, long PaidAt, GameOutcome? Outcome);
