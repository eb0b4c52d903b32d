using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Stands in for a season of which this device knows only that the player had a part in it.</summary>
internal static class StubSeasons
{
    public static TournamentSeason Create(string seasonId, string tournamentId, TournamentSeasonState state) =>
        new(seasonId, Index: 0, tournamentId, state, GroupTimeOffset: 0, AnnounceDate: 0, StartDate: 0, EndDate: 0);
}
