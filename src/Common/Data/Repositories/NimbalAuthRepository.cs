using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Data.Shared;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Features.Authorization;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class NimbalAuthRepository<T>(INimbalUserMapper<T> nimbalUserMapper, INimbalApplication nimbalApplication) : INimbalAuthRepository<T>
    where T : NimbalUser
{
    private static readonly EventsSource<T> s_userChangedEventsEmitter = new();

    private readonly IAuthorizationService _authService = nimbalApplication.GetAuthorizationService();

    public ISource<T> OnUserChanged() => s_userChangedEventsEmitter;

    public async Task<NimbalCredentials> GetCredentials()
    {
        await Task.Yield();
        return _authService.GetAuthToken() is { } token
            ? new(token.UserId, token.AuthMethod == CloudAuthMethod.Anonymously)
            : new(string.Empty, isAnonymous: true);
    }

    public async Task<T> Authorize() => HandleAuthResult(await _authService.Authorize());

    public Task DeleteAccount(string googleWebClientId) => _authService.DeleteAccount(googleWebClientId);

    public Task<T> Logout()
    {
        _authService.LogOut();
        return Authorize();
    }

    public async Task<T> SignInWithGoogle(string webClientId) => HandleAuthResult(await _authService.SignInWithGoogle(webClientId));

    public async Task<T> SignInWithFacebook() => HandleAuthResult(await _authService.SignInWithFacebook());

    private T HandleAuthResult(User user)
    {
        var mapped = nimbalUserMapper.Map(user);
        s_userChangedEventsEmitter.Accept(mapped);
        PlayerChanges.Report();
        return mapped;
    }
}
