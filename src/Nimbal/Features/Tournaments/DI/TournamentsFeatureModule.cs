/*
 * Wires the tournaments service together from the database, the client gateway, the tournament use
 * cases and the local repositories. The module keeps one provider in a field, and the getter hands
 * out that same provider on each call. The delegate inside it builds both TournamentsService and
 * the results handler that the service works through.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.Games.DI;
using Kestrova.Nimbal.Data.Tournaments.DI;
using Kestrova.Nimbal.Domain.Tournaments.DI;

namespace Kestrova.Nimbal.Features.Tournaments.DI;

/// <summary>Hands out the one tournaments service.</summary>
public interface ITournamentsFeatureModule
{
    IProvider<ITournamentsService> GetTournamentsServiceProvider();
}

/// <inheritdoc cref="ITournamentsFeatureModule"/>
public sealed class TournamentsFeatureModule(
    IDatabaseCoreModule database,
    IClientDataModule client,
    ILocalGamesDataModule games,
    ILocalTournamentsDataModule local,
    ITournamentsDomainModule domain)
    : ITournamentsFeatureModule
{
    /// <summary>
    /// The arguments are matched by position to the constructors of TournamentsService and
    /// TournamentPlayerResultsHandler, so a parameter added or moved there must be added or moved
    /// here too. The delegate holds on to the module's constructor parameters and calls Provide on
    /// them when it runs, not when the module is created. The handler is created inline and handed
    /// to this one service: its busy flag and its event are reached through the service, and no
    /// other class gets hold of it here. Some parts, such as the client gateway and the seasons
    /// repository, go to both objects and are asked for twice.
    /// </summary>
    private readonly SingleInstanceProvider<ITournamentsService> _service = new(() => new TournamentsService(
        database.GetDatabaseProvider().Provide(),
        client.GetClientGatewayProvider().Provide(),
        domain.GetPullTournamentScheduleUseCaseProvider().Provide(),
        domain.GetRegisterPlayerInTournamentUseCaseProvider().Provide(),
        domain.GetApplyTournamentGameStatisticsUseCaseProvider().Provide(),
        domain.GetGetTournamentLeaderboardPlayersUseCaseProvider().Provide(),
        domain.GetPullLastTournamentSeasonUseCaseProvider().Provide(),
        domain.GetPushTournamentSeasonStatisticsUseCaseProvider().Provide(),
        domain.GetPullTournamentPlayerProfileUseCaseProvider().Provide(),
        domain.GetPullTournamentPlayerResultsUseCaseProvider().Provide(),
        domain.GetSaveTournamentPlayerResultsUseCaseProvider().Provide(),
        domain.GetPushTournamentPlayerResultsUseCaseProvider().Provide(),
        domain.GetAddTestPlayersToTournamentUseCaseProvider().Provide(),
        domain.GetPullTournamentPlayerRewardsUseCaseProvider().Provide(),
        games.GetGamesPropertiesRepositoryProvider().Provide(),
        local.GetTournamentsRepositoryProvider().Provide(),
        local.GetTournamentsRewardsRepositoryProvider().Provide(),
        local.GetTournamentsSeasonsRepositoryProvider().Provide(),
        local.GetLocalTournamentPlayersProfilesRepositoryProvider().Provide(),
        local.GetLocalTournamentsPlayersResultsRepositoryProvider().Provide(),
        local.GetLocalTournamentsPlayersRewardsRepositoryProvider().Provide(),
        local.GetTournamentsPlayersResultRewardsRepositoryProvider().Provide(),
        new TournamentPlayerResultsHandler(
            client.GetClientGatewayProvider().Provide(),
            domain.GetGrantTournamentRewardsUseCaseProvider().Provide(),
            domain.GetPullTournamentSeasonUseCaseProvider().Provide(),
            domain.GetGetTournamentLeaderboardPlayersUseCaseProvider().Provide(),
            domain.GetPullTournamentPlayerResultsUseCaseProvider().Provide(),
            games.GetGamesPropertiesRepositoryProvider().Provide(),
            local.GetTournamentsSeasonsRepositoryProvider().Provide(),
            local.GetTournamentsLeaderboardsRepositoryProvider().Provide(),
            local.GetTournamentsRewardsRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersResultsRepositoryProvider().Provide())));

    public IProvider<ITournamentsService> GetTournamentsServiceProvider() => _service;
}
