/*
 * Holds a season's result with its token and dirty mark, and signs it by tournament, season and
 * state. Because the state is signed, a result needs a new token whenever its state changes.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>A row of TOURNAMENTS_PLAYERS_RESULTS.</summary>
public readonly record struct LocalTournamentPlayerResult(TournamentPlayerResult Result, string Token, bool IsDirty)
{
    /// <summary>
    /// Ignores the token and the dirty mark, so a pushed and an unpushed copy of one result are
    /// equal.
    /// </summary>
    public bool Equals(LocalTournamentPlayerResult other) => Result == other.Result;

    public override int GetHashCode() => Result.GetHashCode();
}

/// <summary>What is signed of a season's result.</summary>
public readonly record struct LocalTournamentPlayerResultTokenSource(
    string TournamentId, string TournamentSeasonId, TournamentPlayerResultState TournamentPlayerResultState)
{
    public override string ToString() => $"{TournamentId}-{TournamentSeasonId}-{ConvertResultStateToInt(TournamentPlayerResultState)}";

    /// <summary>
    /// Shifts the enumeration's number by one, so a state numbered 0 is signed as 1. Reordering the
    /// enumeration would change the signed text of existing results; an undefined state throws.
    /// </summary>
    private static int ConvertResultStateToInt(TournamentPlayerResultState state) =>
        Enum.IsDefined(state) ? (int)state + 1 : throw new NotImplementedException($"{state} is not supported!");
}

/// <summary>Signs seasons' results and tells whether one was changed by hand.</summary>
public static class LocalTournamentPlayerResultAuthenticator
{
    public static string CreateToken(TournamentPlayerResult result) => Identifier.CreateToken(GetSource(result));

    public static bool IsAuthentic(LocalTournamentPlayerResult result) =>
        Identifier.IsTokenValid(result.Token, GetSource(result.Result));

    private static LocalTournamentPlayerResultTokenSource GetSource(TournamentPlayerResult result) =>
        new(result.TournamentId, result.TournamentSeasonId, result.State);
}
