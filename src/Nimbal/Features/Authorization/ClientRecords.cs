using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Authorization;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Currencies.Local;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Users;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Wallets.Local;

namespace Kestrova.Nimbal.Features.Authorization;

/// <summary>The player's own rows on this device: makes them, completes them, and repairs those changed by hand.</summary>
public sealed class ClientRecords(
    ICloudAuthorizationGateway cloudAuthorizationGateway,
    IClientGateway clientGateway,
    IGamesRepository gamesRepository,
    IGamesPropertiesRepository gamesPropertiesRepository,
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository,
    ILocalUsersRepository localUsersRepository,
    IUsersAttributesGeneratorGateway usersAttributesGeneratorGateway,
    ILocalCurrenciesRepository localCurrenciesRepository,
    ILocalWalletsRepository localWalletsRepository)
{
    /// <summary>The user that this device plays as, if there is one.</summary>
    public LocalUser? FindUser() =>
        clientGateway.GetUserId() is { Length: > 0 } userId ? localUsersRepository.GetLocalUser(userId) : null;

    /// <exception cref="InvalidOperationException">This device has no player.</exception>
    public LocalUser GetUser() => FindUser() ?? throw new InvalidOperationException("Client local user is empty!");

    /// <summary>Makes up a user, with empty statistics and new wallets.</summary>
    public async Task CreateUser(string userId)
    {
        var name = await usersAttributesGeneratorGateway.GetRandomUserName();
        var avatar = await usersAttributesGeneratorGateway.GetRandomUserAvatar();
        var country = usersAttributesGeneratorGateway.GetCultureCountryCode();
        localUsersRepository.CreateLocalUser(new UserRawData(userId, name, avatar, country));
        AddMissingStatistics(userId);
        AddMissingWallets(userId);
    }

    /// <summary>Brings the player's rows in order. Never fails: what goes wrong is logged.</summary>
    public async Task Validate()
    {
        try
        {
            await ValidateUser();
            var userId = clientGateway.GetUserId();
            ValidateWallets(userId);
            ValidateStatistics(userId);
            if (userId.Length == 0)
                throw new InvalidOperationException("Client id is null or empty!");

            AddMissingStatistics(userId);
            AddMissingWallets(userId);
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Validate client error: {exception}");
        }
    }

    private async Task ValidateUser()
    {
        try
        {
            var user = GetUser().User;
            var profile = FindOwnCloudProfile(user.Id);
            var avatar = profile is { } withAvatar && withAvatar.HasAvatar() ? withAvatar.Avatar : user.Avatar;
            var name = profile is { } withName && withName.HasName() ? withName.Name : user.Name;
            var country = user.Country;
            if (avatar.Length == 0)
                avatar = await usersAttributesGeneratorGateway.GetRandomUserAvatar();
            if (name.Length == 0)
                name = await usersAttributesGeneratorGateway.GetRandomUserName();
            if (country.Length == 0)
                country = usersAttributesGeneratorGateway.GetCultureCountryCode();

            if (avatar != user.Avatar)
                localUsersRepository.SetLocalUserAvatar(user.Id, avatar);
            if (name != user.Name)
                localUsersRepository.SetLocalUserName(user.Id, name);
            if (country != user.Country)
                localUsersRepository.SetLocalUserCountry(user.Id, country);
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Validate client user error: {exception}");
        }
    }

    /// <summary>What Google and the like know of the player; an anonymous account knows nothing.</summary>
    private CloudAuthProfile? FindOwnCloudProfile(string userId) =>
        cloudAuthorizationGateway.IsAuthorized()
        && cloudAuthorizationGateway.GetAuthToken() is { } token
        && token.IsValid()
        && token.AuthMethod != CloudAuthMethod.Anonymously
        && token.UserId == userId
            ? cloudAuthorizationGateway.GetAuthProfile()
            : null;

    /// <remarks>
    /// An emptied wallet is not marked for the cloud: its balance there is the honest one, and comes back with the next pull.
    /// </remarks>
    private void ValidateWallets(string userId)
    {
        var repaired = new List<LocalWallet>();
        foreach (var row in localWalletsRepository.GetLocalWallets(userId))
        {
            if (LocalWalletAuthenticator.IsAuthentic(row))
                continue;

            NBLog.LogWarning($"Validate client wallets warning: '{row}' is not authentic!");
            repaired.Add(LocalWallet.Create(row.Wallet with { Balance = 0 }, isDirty: false));
        }

        localWalletsRepository.UpdateLocalWallets(repaired);
    }

    /// <remarks>
    /// As with wallets, the cloud's values are the honest ones: what is played from now on is added to them. Records that were
    /// moved to another computer fail the check all at once.
    /// </remarks>
    private void ValidateStatistics(string userId)
    {
        var repaired = new List<LocalUserGameStatisticsItem>();
        foreach (var row in localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(userId))
        {
            if (LocalUserGameStatisticsItemAuthenticator.IsAuthentic(row))
                continue;

            NBLog.LogWarning($"Validate user game statistics warning: {row} is not authentic!");
            repaired.Add(row.CreateEmptied() with { IsDirty = false });
        }

        localUsersGamesStatisticsRepository.UpdateLocalUserGameStatistics(repaired);
    }

    private void AddMissingStatistics(string userId)
    {
        var properties = gamesPropertiesRepository.GetGamesProperties()
            .Where(property => property.UpdateMethod != GamePropertyUpdateMethod.Ignore)
            .ToList();
        var rows =
            from gameId in gamesRepository.GetGames()
            from property in properties
            let value = new GamePropertyValue(property.Id, new PropertyValue(property.Type))
            select LocalUserGameStatisticsItem.CreateChanged(new UserGameStatisticsItem(userId, gameId, value));
        localUsersGamesStatisticsRepository.AddOrIgnoreLocalUserGameStatistics([.. rows]);
    }

    private void AddMissingWallets(string userId) => localWalletsRepository.AddOrIgnoreLocalWallets(
    [
        .. localCurrenciesRepository.GetLocalCurrencies().Select(row =>
            LocalWallet.Create(new Wallet(userId, row.Currency.Id, GetStartBalance(row)), isDirty: true)),
    ]);

    private static long GetStartBalance(LocalCurrency row)
    {
        if (LocalCurrencyAuthenticator.IsAuthentic(row))
            return row.Currency.StartAmount;

        NBLog.LogWarning($"Create client wallets locally warning: {row} is not authentic!");
        return 0;
    }
}
