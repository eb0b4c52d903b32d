using Kestrova.Brindle.Server.Accounts;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>A player's place among those he competes with.</summary>
internal sealed record Standing(int Position, int Score, long ScoredAt, PublicPlayer Player);
