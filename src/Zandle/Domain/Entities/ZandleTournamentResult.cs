using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Domain.Entities;

/// <summary>The answer to asking for the player's tournament; there may be none.</summary>
public sealed record ZandleTournamentResult(OperationResult Result, ZandleTournament? Tournament);
