/*
 * Gives the back end's name for a tournament, and throws for an id without a case, so a new
 * tournament needs its name added here first.
 */
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Names a tournament to the back end.</summary>
public interface ITournamentIdMapper
{
    string Map(TournamentId tournamentId);
}

/// <inheritdoc />
public sealed class TournamentIdMapper : ITournamentIdMapper
{
    public string Map(TournamentId tournamentId) => tournamentId switch
    {
        TournamentId.Sandbox => "sandbox",
        TournamentId.MonthlyClassic => "monthly_classic",
        _ => throw new NotImplementedException($"'{tournamentId}' is not supported!"),
    };
}
