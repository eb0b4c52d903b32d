namespace Kestrova.Nimbal.Core.Exceptions;

/// <summary>A player without a profile in a season was asked for.</summary>
public sealed class PlayerIsNotRegisteredInTournament(string tournamentId, string seasonId, string userId)
    : ArgumentException(
        $"There are no tournament player profile with tournament_id '{tournamentId}' and season_id '{seasonId}' and user_id '{userId}'");
