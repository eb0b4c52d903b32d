/*
 * Lets the game depend on an interface while NimbalApplication supplies each service from its
 * module. Initialize leads to the same call on the service that GetInitializationService returns.
 */
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Nimbal.Features.Catalog;
using Kestrova.Nimbal.Features.DailyChallenges;
using Kestrova.Nimbal.Features.Games;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Nimbal.Features.Inventory;
using Kestrova.Nimbal.Features.Tournaments;
using Kestrova.Nimbal.Features.Users;
using Kestrova.Nimbal.Features.Wallets;

namespace Kestrova.Nimbal;

/// <summary>The back-end framework as the game reaches it: one start and nine services.</summary>
public interface INimbalApplication
{
    /// <summary>
    /// Await the task to learn when the start has ended and whether it failed.
    /// </summary>
    Task Initialize(ConfigurationArgs configuration);

    IInitializationService GetInitializationService();

    IAuthorizationService GetAuthorizationService();

    IUsersService GetUsersService();

    IWalletsService GetWalletsService();

    IGamesService GetGamesService();

    IDailyChallengesService GetDailyChallengesService();

    ITournamentsService GetTournamentsService();

    IInventoryService GetInventoryService();

    ICatalogService GetCatalogService();
}
