using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;
using Kestrova.Nimbal.Domain;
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
    /// <summary>
    /// An account that the cloud knows brings its own profile; to a new one goes what the player has on this device.
    /// </summary>
    /// <remarks>The player changes last: a failure before leaves the device as it was, and the next start tries again.</remarks>
    public Task MoveClientTo(string userId) => MoveClientTo(userId, _ => clientGateway.SetUserId(userId));

    /// <summary>
    /// As <see cref="MoveClientTo(string)"/>, for an account that was signed in all the time: its player did not choose to begin as
    /// somebody else, and keeps what they have played meanwhile.
    /// </summary>
    public Task ReturnClientTo(string userId) => MoveClientTo(userId, guestId => database.InTransaction(() =>
    {
        clientGateway.SetUserId(userId);
        guestRecords.MoveTo(userId, guestId);
    }));

    private async Task MoveClientTo(string userId, Action<string> changePlayer)
    {
        var profile = await getRemoteUserGameProfileUseCase.Execute(new UserIdArgument(userId));
        if (profile is { } registered)
            await TakeOver(registered, userId);
        else
            localUsersRepository.SetLocalUserNewId(clientGateway.GetUserId(), userId);

        changePlayer(clientGateway.GetUserId());
        await clientRecords.Validate();
        if (profile is null)
            _ = CreateCloudProfile(userId);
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
