using Kestrova.Nimbal.Core;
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
    IPushUserInfoUseCase pushUserInfoUseCase,
    ClientRecords clientRecords,
    ClientSync clientSync) : IAuthorizationService
{
    private readonly ICloudAuthorizationGateway _cloudAuthorizationGateway = cloudAuthorizationGateway;
    private readonly IClientGateway _clientGateway = clientGateway;
    private readonly ILocalUsersRepository _localUsersRepository = localUsersRepository;
    private readonly IFacebookGateway _facebookGateway = facebookGateway;
    private readonly IGoogleGateway _googleGateway = googleGateway;
    private readonly IDeleteRemoteClientGameProfileUseCase _deleteRemoteClientGameProfileUseCase =
        deleteRemoteClientGameProfileUseCase;
    private readonly IPushUserInfoUseCase _pushUserInfoUseCase = pushUserInfoUseCase;
    private readonly ClientRecords _clientRecords = clientRecords;
    private readonly ClientSync _clientSync = clientSync;

    public async Task<User> Authorize()
    {
        await AuthorizeLocally();
        await AuthorizeRemotely();
        return PushClient();
    }

    public async Task DeleteAccount(string googleWebClientId)
    {
        var client = _clientRecords.GetUser();
        if (_cloudAuthorizationGateway.GetAuthToken() is { } token && token.IsValid())
        {
            token = await Reauthenticate(token, googleWebClientId);
            await _deleteRemoteClientGameProfileUseCase.Execute(new UserIdArgument(token.UserId));
            await _cloudAuthorizationGateway.DeleteAccount();
        }

        _localUsersRepository.DeleteLocalUser(client.User.Id);
        LogOut();
    }

    public CloudAuthProfile? GetAuthProfile() =>
        _cloudAuthorizationGateway.IsAuthorized() ? _cloudAuthorizationGateway.GetAuthProfile() : null;

    public CloudAuthToken? GetAuthToken() =>
        _cloudAuthorizationGateway.IsAuthorized() ? _cloudAuthorizationGateway.GetAuthToken() : null;

    public Task<User> SignInWithGoogle(string webClientId) => SignIn(async () =>
    {
        var accountToken = await _googleGateway.SignIn(webClientId);
        return await _cloudAuthorizationGateway.SignInWithGoogle(accountToken, webClientId);
    });

    public Task<User> SignInWithFacebook() =>
        SignIn(async () => await _cloudAuthorizationGateway.SignInWithFacebook(await _facebookGateway.SignIn()));

    public Task<User> SignInWithEditor() =>
        SignIn(() => _cloudAuthorizationGateway.SignInWithEmail(NimbalSettings.EditorEmail, NimbalSettings.EditorPassword));

    public string GetClientUserId() => _clientGateway.GetUserId();

    public void LogOut()
    {
        _clientGateway.Reset();
        _cloudAuthorizationGateway.LogOut();
    }

    private async Task AuthorizeLocally()
    {
        if (_clientRecords.FindUser() is null)
        {
            var userId = Identifier.CreateId();
            await _clientRecords.CreateUser(userId);
            _clientGateway.SetUserId(userId);
        }

        await _clientRecords.Validate();
    }

    /// <summary>Never fails: without the cloud the player goes on with what is on the device.</summary>
    private async Task AuthorizeRemotely()
    {
        try
        {
            var client = _clientRecords.GetUser();
            var wasAuthorized = _cloudAuthorizationGateway.IsAuthorized();
            if (!_cloudAuthorizationGateway.IsInitialized())
                await _cloudAuthorizationGateway.Initialize();

            var token = await _cloudAuthorizationGateway.Authorize();
            var isChanged = wasAuthorized != _cloudAuthorizationGateway.IsAuthorized() || client.User.Id != token.UserId;
            if (token.IsValid() && isChanged)
                await _clientSync.MoveClientTo(token.UserId);
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning("Authorize remotely error: remote authorization failed!");
            NBLog.LogError(exception);
        }
    }

    private async Task<User> SignIn(Func<Task<CloudAuthToken>> signInToCloud)
    {
        var clientId = _clientRecords.GetUser().User.Id;
        var token = await signInToCloud();
        if (token.IsValid() && clientId != token.UserId)
            await _clientSync.MoveClientTo(token.UserId);

        await _clientRecords.Validate();
        return PushClient();
    }

    /// <summary>The player as they are now; what changed of them goes to the cloud, which nobody waits for.</summary>
    private User PushClient()
    {
        var user = _clientRecords.GetUser().User;
        _ = _pushUserInfoUseCase.Execute(new UserIdArgument(user.Id));
        return user;
    }

    /// <summary>The cloud deletes only accounts whose owner has just proved to be there.</summary>
    private async Task<CloudAuthToken> Reauthenticate(CloudAuthToken token, string googleWebClientId) => token.AuthMethod switch
    {
        CloudAuthMethod.Google => await _cloudAuthorizationGateway.ReauthenticateWithGoogle(
            await _googleGateway.SignIn(googleWebClientId), googleWebClientId),
        CloudAuthMethod.Facebook => await _cloudAuthorizationGateway.ReauthenticateWithFacebook(
            await _facebookGateway.SignIn()),
        _ => token,
    };
}
