using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Sync;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;
using Kestrova.Nimbal.Domain;
using Kestrova.Nimbal.Domain.Sync;
using Kestrova.Nimbal.Domain.Users;
using Kestrova.Nimbal.Domain.Wallets;

namespace Kestrova.Nimbal.Features.Authorization;

/// <summary>Makes the account that is signed in to the cloud the player of this device.</summary>
public sealed class ClientSync(
    IDatabase database,
    GuestRecords guestRecords,
    ClientRecords clientRecords,
    IClientGateway clientGateway,
    ILocalUsersRepository localUsersRepository,
    IRemoteUsersProfilesRepository remoteUsersProfilesRepository,
    IPullUserWalletsUseCase pullUserWalletsUseCase,
    IPushUserGameStatisticsUseCase pushUserGameStatisticsUseCase,
    IPushUserWalletsUseCase pushUserWalletsUseCase,
    IGetRemoteUserGameProfileUseCase getRemoteUserGameProfileUseCase,
    ISaveRemoteUserGameProfileUseCase saveRemoteUserGameProfileUseCase)
{
    private readonly SignInNote _signIn = new(database);

    /// <summary>Somebody else is about to be the player of this device. What the present one has in memory can still be stored.</summary>
    public event EventHandler? PlayerLeaving;

    /// <summary>Nothing is stored for them any more.</summary>
    public event EventHandler? PlayerLeft;

    /// <summary>Has somebody else be the player of this device. Where that fails, the present one stays and goes on.</summary>
    public void ReplacePlayer(Action change)
    {
        PlayerLeaving?.Invoke(this, EventArgs.Empty);
        change();
        PlayerLeft?.Invoke(this, EventArgs.Empty);
    }

    /// <summary>The player of this device chooses an account. Whoever is not signed in to it yet when the game ends, is at the next start.</summary>
    /// <param name="signIn">Signs in to the cloud.</param>
    public async Task ChooseAccount(Func<Task<CloudAuthToken>> signIn)
    {
        var playerId = clientGateway.GetUserId();
        var accountId = FirebaseContext.Auth.Current?.Id;
        _signIn.Write(playerId);
        try
        {
            var token = await signIn();
            if (token.IsValid() && clientGateway.GetUserId() != token.UserId)
                await MoveClientTo(token.UserId);
        }
        finally
        {
            // A failure after the cloud has changed the account is made up for by the next start.
            if (clientGateway.GetUserId() != playerId || FirebaseContext.Auth.Current?.Id == accountId)
                _signIn.Delete(playerId);
        }
    }

    /// <summary>
    /// An account that the cloud knows brings its own profile; to a new one goes what the player has on this device.
    /// Who was signed in to it all the time did not choose to begin as somebody else, and keeps what they have played meanwhile.
    /// </summary>
    /// <remarks>The player changes last: a failure before leaves the device as it was, and the next start tries again.</remarks>
    public async Task MoveClientTo(string userId)
    {
        var profile = await getRemoteUserGameProfileUseCase.Execute(new UserIdArgument(userId));
        if (profile is { } registered)
            await TakeOver(registered, userId);
        else if (localUsersRepository.GetLocalUser(userId) is null)
            await Rename(userId);

        SyncedNumbers.CheckAccount(userId); // The player may have signed out meanwhile.
        var playerId = clientGateway.GetUserId();
        if (playerId != userId)
            ChangePlayer(playerId, userId);
        await clientRecords.Validate();
        if (profile is null)
            CreateCloudProfile(userId).Forget();
    }

    private async Task Rename(string userId)
    {
        var playerId = clientGateway.GetUserId();
        if (guestRecords.IsKnownToCloud(playerId)
            && await getRemoteUserGameProfileUseCase.Execute(new UserIdArgument(playerId)) is { RemoteUser.IsDeleted: true })
        {
            // Deleted on another device, or just before the game ended: nothing of it lives on in the new account.
            await clientRecords.CreateUser(userId);
            ReplacePlayer(() => database.InTransaction(() =>
            {
                clientGateway.SetUserId(userId);
                localUsersRepository.DeleteLocalUser(playerId);
            }));
            return;
        }

        SyncedNumbers.CheckAccount(userId);
        localUsersRepository.SetLocalUserNewId(clientGateway.GetUserId(), userId);
    }

    private void ChangePlayer(string playerId, string userId)
    {
        var isSamePlayer = !_signIn.Exists(playerId) && !guestRecords.IsKnownToCloud(playerId);
        if (isSamePlayer)
            Change();
        else
            ReplacePlayer(Change);

        void Change() => database.InTransaction(() =>
        {
            clientGateway.SetUserId(userId);
            _signIn.Delete(playerId);
            if (isSamePlayer)
                guestRecords.MoveTo(userId, playerId);
        });
    }

    /// <remarks>
    /// The wallets come along at once: an account without local wallets would get new ones,
    /// whose start amounts would then replace the balances in the cloud.
    /// </remarks>
    private async Task TakeOver(RemoteUserProfile profile, string userId)
    {
        SaveProfile(profile);
        if (localUsersRepository.GetLocalUser(userId) is null)
            throw new InvalidOperationException("The cloud has not confirmed the account's profile yet!");

        await pullUserWalletsUseCase.Execute(new UserIdArgument(userId));
    }

    private void SaveProfile(RemoteUserProfile profile)
    {
        try
        {
            saveRemoteUserGameProfileUseCase.Execute(
                new SaveRemoteUserGameProfileUseCaseArgs(profile, EncryptWithToken: true));
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Save remote user error: {exception}");
            throw;
        }
    }

    /// <summary>Runs on by itself; whatever does not reach the cloud stays marked and is pushed later.</summary>
    private async Task CreateCloudProfile(string userId)
    {
        var user = new UserIdArgument(userId);
        await LocalRows.Push(
            () => new[] { clientRecords.GetUser().User },
            users => remoteUsersProfilesRepository.CreateRemoteUserProfile(new UserRawData(users[0]), []),
            users => localUsersRepository.ConfirmPushedLocalUser(users[0]),
            () => { },
            exception => NBLog.LogPublicWarning($"Create client game profile remotely error: {exception}"));
        await pushUserGameStatisticsUseCase.Execute(user);
        await pushUserWalletsUseCase.Execute(user);
    }
}
