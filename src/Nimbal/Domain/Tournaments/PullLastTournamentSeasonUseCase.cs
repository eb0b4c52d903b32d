using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Which tournament's last season is pulled.</summary>
public readonly record struct PullLastTournamentSeasonUseCaseArgs(string TournamentId);

/// <summary>Copies a tournament's last season from the cloud and ends those before it; false when there is none.</summary>
public interface IPullLastTournamentSeasonUseCase : IAsyncCommand<bool, PullLastTournamentSeasonUseCaseArgs>;

/// <inheritdoc cref="IPullLastTournamentSeasonUseCase"/>
public sealed class PullLastTournamentSeasonUseCase(
    ITournamentsSeasonsRepository localSeasons, IRemoteTournamentsSeasonsRepository remoteSeasons)
    : IPullLastTournamentSeasonUseCase
{
    public async Task<bool> Execute(PullLastTournamentSeasonUseCaseArgs args)
    {
        if (await remoteSeasons.GetLastRemoteTournamentSeason(args.TournamentId) is not { IsDirty: false } season)
            return false;

        localSeasons.AddOrUpdate([season.Season]);
        localSeasons.CompleteAllSeasonsInTournament(args.TournamentId, season.Season.Index);
        return true;
    }
}
