/*
 * Refreshes the player's profile, balance, inbox and statistics from the server and, alongside,
 * sends the Facebook name and picture to it. The loaded values are not returned; the caller learns
 * only success or error.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ISyncCloudUserDataFunction"/>
public sealed class SyncCloudUserDataFunction(
    IFacebookRepository facebook,
    IGameStatisticsRepository statistics,
    IPlayersRepository players,
    ICloudUsersRepository users,
    IInboxRepository inbox,
    IBalanceRepository balance) : ISyncCloudUserDataFunction
{
    public SyncCloudUserDataFunction() : this(
        new FacebookRepository(),
        new GameStatisticsRepository(),
        new PlayersRepository(),
        new CloudUsersRepository(),
        new InboxRepository(),
        new BalanceRepository())
    {
    }

    public async Task<OperationResult> Execute()
    {
        try
        {
            // The five tasks overlap, and WhenAll waits for all of them even if one fails. One
            // failed load is enough to turn the result into Error.
            await Task.WhenAll(
                players.GetPlayerProfile(LoadingMode.Remote, null),
                balance.GetPlayerBalance(LoadingMode.Remote),
                inbox.GetInboxMessages(LoadingMode.Remote),
                statistics.GetGameStatistics(LoadingMode.Remote, null),
                SendSocialProfile());
            return OperationResult.Success;
        }
        catch (Exception exception)
        {
            Log.Warning($"The server tells nothing about the player: {exception.Message}");
            return OperationResult.Error;
        }
    }

    /// <summary>Whoever joined the social network's account is shown by its name and picture.</summary>
    private async Task SendSocialProfile()
    {
        // Exceptions are caught here so that a Facebook failure cannot turn the whole sync into an
        // error.
        try
        {
            // Without a login no account is requested, and a null account sends no update; neither
            // case counts as a failure.
            if (facebook.IsLoggedIn() && await facebook.GetAccount() is { } account)
                await users.UpdateUser(account.Name, account.Avatar, null);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
