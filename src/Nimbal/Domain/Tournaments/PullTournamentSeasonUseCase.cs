/*
 * Fetches a single season by its id and stores it locally, which the leaderboard does for seasons
 * it can't find on this device.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Which season is pulled.</summary>
public readonly record struct PullTournamentSeasonUseCaseArgs(string SeasonId);

/// <summary>Copies a season from the cloud; false when there is none.</summary>
public interface IPullTournamentSeasonUseCase : IAsyncCommand<bool, PullTournamentSeasonUseCaseArgs>;

/// <inheritdoc cref="IPullTournamentSeasonUseCase"/>
public sealed class PullTournamentSeasonUseCase(
    ITournamentsSeasonsRepository localSeasons, IRemoteTournamentsSeasonsRepository remoteSeasons)
    : IPullTournamentSeasonUseCase
{
    public async Task<bool> Execute(PullTournamentSeasonUseCaseArgs args)
    {
        // A missing season and a dirty one both fail this pattern and return false before anything
        // local is changed.
        if (await remoteSeasons.GetRemoteTournamentSeason(args.SeasonId) is not { IsDirty: false } season)
            return false;

        // The repository takes a list, hence the single season in brackets.
        localSeasons.AddOrUpdate([season.Season]);
        return true;
    }
}
