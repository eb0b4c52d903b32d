using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Prepares a player's row in a tournament to be shown.</summary>
public interface ITournamentUserViewModelMapper
{
    TournamentUserViewModel Map(ZandleTournamentLeaderboardPlayer row);
}
