using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>Fetches how the player now stands in a tournament and the league.</summary>
public interface ISyncTournamentDataFunction
{
    /// <summary>Never fails.</summary>
    Task<OperationResult> Execute(TournamentClass tournamentClass);
}
