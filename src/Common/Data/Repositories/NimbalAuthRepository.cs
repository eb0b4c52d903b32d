/*
 * Signs players in and out of Nimbal and announces who is playing. Sign-ins go through SignIn,
 * which maps the user, publishes it and reports the change; DeleteAccount and Logout first switch
 * to a local player through BeginAnew. Both paths end in SignInLater, even after a failure, which
 * leaves a later sign-in waiting in the background. Observers use OnUserChanged to receive the
 * mapped user.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Data.Shared;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Utils;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Features.Authorization;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class NimbalAuthRepository<T>(INimbalUserMapper<T> nimbalUserMapper, INimbalApplication nimbalApplication) : INimbalAuthRepository<T>
    where T : NimbalUser
{
    /// <summary>
    /// Static, so repositories for the same T share their subscribers; a different T has an emitter
    /// of its own.
    /// </summary>
    private static readonly EventsSource<T> s_userChangedEventsEmitter = new();

    private static readonly PerGame<LateSignIn> s_lateSignIn = new(static () => new());

    private readonly IAuthorizationService _authService = nimbalApplication.GetAuthorizationService();

    public event EventHandler? PlayerLeaving
    {
        add => _authService.PlayerLeaving += value;
        remove => _authService.PlayerLeaving -= value;
    }

    public event EventHandler? PlayerLeft
    {
        add => _authService.PlayerLeft += value;
        remove => _authService.PlayerLeft -= value;
    }

    public ISource<T> OnUserChanged() => s_userChangedEventsEmitter;

    public async Task<NimbalCredentials> GetCredentials()
    {
        await Task.Yield();
        // Without a token the player counts as anonymous, so callers need no null check.
        return _authService.GetAuthToken() is { } token
            ? new(token.UserId, token.AuthMethod == CloudAuthMethod.Anonymously)
            : new(string.Empty, isAnonymous: true);
    }

    public Task<T> Authorize() => SignIn(_authService.Authorize);

    public async Task DeleteAccount(string googleWebClientId)
    {
        // A failed deletion throws here, so no new player is begun for it.
        await _authService.DeleteAccount(googleWebClientId);
        await BeginAnew();
    }

    public async Task<T> Logout()
    {
        // The order matters: the old session ends, BeginAnew puts a local player in place, and
        // only then is Authorize tried, so its failure still leaves that player there.
        _authService.LogOut();
        await BeginAnew();
        return await Authorize();
    }

    public Task<T> SignInWithGoogle(string webClientId) => SignIn(() => _authService.SignInWithGoogle(webClientId));

    public Task<T> SignInWithFacebook() => SignIn(_authService.SignInWithFacebook);

    private async Task<T> SignIn(Func<Task<User>> signIn)
    {
        try
        {
            return HandleAuthResult(await signIn());
        }
        finally
        {
            SignInLater();
        }
    }

    /// <summary>The new player is there at once, however long the cloud takes: nobody is shown what the last one had.</summary>
    /// <remarks>Where the disk has no room for them, they come as soon as it has.</remarks>
    private async Task BeginAnew()
    {
        try
        {
            HandleAuthResult(await _authService.AuthorizeLocally());
        }
        finally
        {
            SignInLater();
        }
    }

    /// <summary>Does nothing for a player who is signed in.</summary>
    private void SignInLater() => s_lateSignIn.Value.Await(_authService, user => HandleAuthResult(user)).Forget();

    private T HandleAuthResult(User user)
    {
        var mapped = nimbalUserMapper.Map(user);
        // The user is published before the change is reported; keep this order, so that whoever
        // reacts to the report finds the new user already announced.
        s_userChangedEventsEmitter.Accept(mapped);
        PlayerChanges.Report();
        return mapped;
    }
}
