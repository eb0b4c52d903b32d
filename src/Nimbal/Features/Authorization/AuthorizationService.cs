using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.Exceptions;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Authorization;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Facebook;
using Kestrova.Nimbal.Data.Google;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Domain;
using Kestrova.Nimbal.Domain.Users;

namespace Kestrova.Nimbal.Features.Authorization;

/// <summary>Decides who plays on this device, and signs that player in to the cloud.</summary>
public sealed class AuthorizationService(
    ICloudAuthorizationGateway cloudAuthorizationGateway,
    IClientGateway clientGateway,
    ILocalUsersRepository localUsersRepository,
    IFacebookGateway facebookGateway,
    IGoogleGateway googleGateway,
    IDeleteRemoteClientGameProfileUseCase deleteRemoteClientGameProfileUseCase,
    UnsentRecords unsentRecords,
    ClientRecords clientRecords,
    ClientSync clientSync) : IAuthorizationService
{
    /// <summary>How long anybody waits for a cloud that does not answer.</summary>
    private static readonly TimeSpan s_longestTurn = TimeSpan.FromSeconds(10);

    /// <summary>What last changed, or may still change, the account.</summary>
    private Task _lastChange = Task.CompletedTask;

    public event EventHandler? PlayerLeaving
    {
        add => clientSync.PlayerLeaving += value;
        remove => clientSync.PlayerLeaving -= value;
    }

    public event EventHandler? PlayerLeft
    {
        add => clientSync.PlayerLeft += value;
        remove => clientSync.PlayerLeft -= value;
    }

    public bool IsSignedIn => GetAuthToken() is { } token && token.IsValid() && token.UserId == clientGateway.GetUserId();

    public async Task<User> Authorize()
    {
        await AuthorizeLocally();
        await clientRecords.Validate();
        await ChangeInTurn(AuthorizeRemotely);
        return PushClient();
    }

    public async Task<User> AuthorizeLocally()
    {
        if (clientRecords.FindUser() is { } known)
            return known.User;

        var userId = Identifier.CreateId();
        await clientRecords.CreateUser(userId);
        clientGateway.SetUserId(userId);
        return clientRecords.GetUser().User;
    }

    public Task DeleteAccount(string googleWebClientId) => ChangeInTurn(() => DeleteAccountNow(googleWebClientId));

    public CloudAuthProfile? GetAuthProfile() =>
        cloudAuthorizationGateway.IsAuthorized() ? cloudAuthorizationGateway.GetAuthProfile() : null;

    public CloudAuthToken? GetAuthToken() =>
        cloudAuthorizationGateway.IsAuthorized() ? cloudAuthorizationGateway.GetAuthToken() : null;

    public Task<User> SignInWithGoogle(string webClientId) => SignIn(
        () => googleGateway.SignIn(webClientId),
        accountToken => cloudAuthorizationGateway.SignInWithGoogle(accountToken, webClientId));

    public Task<User> SignInWithFacebook() => SignIn(facebookGateway.SignIn, cloudAuthorizationGateway.SignInWithFacebook);

    public Task<User> SignInWithEditor() => SignIn(
        () => Task.FromResult(NimbalSettings.EditorEmail),
        email => cloudAuthorizationGateway.SignInWithEmail(email, NimbalSettings.EditorPassword));

    public string GetClientUserId() => clientGateway.GetUserId();

    public void LogOut()
    {
        CheckCloud();
        clientSync.ReplacePlayer(Leave);
    }

    private async Task DeleteAccountNow(string googleWebClientId)
    {
        var client = clientRecords.GetUser();
        await StartCloud();

        // It is gone already where an earlier deletion was carried out and its answer got lost.
        if (await cloudAuthorizationGateway.HasAccount() && cloudAuthorizationGateway.GetAuthToken() is { } token && token.IsValid())
        {
            token = await Reauthenticate(token, googleWebClientId);
            await deleteRemoteClientGameProfileUseCase.Execute(new UserIdArgument(token.UserId));
            await cloudAuthorizationGateway.DeleteAccount();
        }

        clientSync.ReplacePlayer(() =>
        {
            localUsersRepository.DeleteLocalUser(client.User.Id);
            Leave();
        });
    }

    private void Leave()
    {
        clientGateway.Reset();
        cloudAuthorizationGateway.LogOut();
    }

    /// <summary>One after the other: two at once would each take the account from under the other's feet.</summary>
    private Task ChangeInTurn(Func<Task> change)
    {
        return _lastChange = ChangeAfter(_lastChange);

        async Task ChangeAfter(Task last)
        {
            if (!last.IsCompleted)
                await Task.WhenAny(last, Task.Delay(s_longestTurn));
            await change();
        }
    }

    /// <summary>It may have been out of reach when the game started.</summary>
    private async Task StartCloud()
    {
        await cloudAuthorizationGateway.Initialize();
        CheckCloud();
    }

    /// <summary>Who leaves must leave the cloud too. Before it has started, the player would be gone from this device alone.</summary>
    private void CheckCloud()
    {
        if (!cloudAuthorizationGateway.IsInitialized())
            throw new CloudNotInitializedException();
    }

    /// <summary>Never fails: without the cloud the player goes on with what is on the device.</summary>
    private async Task AuthorizeRemotely()
    {
        try
        {
            if (!cloudAuthorizationGateway.IsInitialized())
                await cloudAuthorizationGateway.Initialize();

            var client = clientRecords.GetUser();
            var wasAuthorized = cloudAuthorizationGateway.IsAuthorized();
            var token = await cloudAuthorizationGateway.Authorize().WaitAsync(s_longestTurn);
            var isChanged = wasAuthorized != cloudAuthorizationGateway.IsAuthorized() || client.User.Id != token.UserId;
            if (token.IsValid() && isChanged)
                await clientSync.MoveClientTo(token.UserId);
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning("Authorize remotely error: remote authorization failed!");
            NBLog.LogError(exception);
        }
    }

    /// <param name="askPlayer">Has the player prove who they are, which takes as long as they like.</param>
    private async Task<User> SignIn(Func<Task<string>> askPlayer, Func<string, Task<CloudAuthToken>> signInToCloud)
    {
        clientRecords.GetUser();
        await StartCloud();
        var credential = await askPlayer();
        await ChangeInTurn(() => clientSync.ChooseAccount(() => signInToCloud(credential)));
        await clientRecords.Validate();
        return PushClient();
    }

    /// <summary>The player as they are now; what the cloud lacks of them goes there, which nobody waits for.</summary>
    private User PushClient()
    {
        var user = clientRecords.GetUser().User;
        unsentRecords.Push(user.Id).Forget();
        return user;
    }

    /// <summary>The cloud deletes only accounts whose owner has just proved to be there.</summary>
    private async Task<CloudAuthToken> Reauthenticate(CloudAuthToken token, string googleWebClientId) => token.AuthMethod switch
    {
        CloudAuthMethod.Google => await cloudAuthorizationGateway.ReauthenticateWithGoogle(
            await googleGateway.SignIn(googleWebClientId), googleWebClientId),
        CloudAuthMethod.Facebook => await cloudAuthorizationGateway.ReauthenticateWithFacebook(
            await facebookGateway.SignIn()),
        _ => token,
    };
}
