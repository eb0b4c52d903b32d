using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Domain.Entities;

/// <summary>The answer to asking for a leaderboard; there is none when it could not be read.</summary>
public sealed record ZandleTournamentLeaderboardResult(OperationResult Result, ZandleTournamentLeaderboard? Leaderboard);
