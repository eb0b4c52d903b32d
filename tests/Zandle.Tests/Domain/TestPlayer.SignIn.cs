/*
 * Lets a test play the back end's part in signing in and out, by raising the notices that models
 * listen to. Neither SignIn nor SignOut touches IsSignedIn, which governs the wallets and must be
 * set separately.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Tests.Domain;

public sealed partial class TestPlayer : INimbalAuthRepository<ZandleUser>
{
    /// <summary>
    /// SignIn sends a user built at that moment, so RecordedBestScore has to be set first. Its
    /// Result doesn't block, because GetMyUser returns a finished task.
    /// </summary>
    private readonly EventsSource<ZandleUser> _userChanged = new();

    public event EventHandler? PlayerLeaving;

    public event EventHandler? PlayerLeft;

    /// <summary>The back end has found out who plays.</summary>
    public void SignIn() => _userChanged.Accept(GetMyUser(LoadingMode.Local).Result);

    public void SignOut()
    {
        // Leaving comes before left, so listeners to the first are done when the second is raised.
        PlayerLeaving?.Invoke(this, EventArgs.Empty);
        PlayerLeft?.Invoke(this, EventArgs.Empty);
    }

    public ISource<ZandleUser> OnUserChanged() => _userChanged;

    public Task<NimbalCredentials> GetCredentials() => throw new NotSupportedException();

    public Task<ZandleUser> Authorize() => throw new NotSupportedException();

    public Task DeleteAccount(string googleWebClientId) => throw new NotSupportedException();

    public Task<ZandleUser> Logout() => throw new NotSupportedException();

    public Task<ZandleUser> SignInWithGoogle(string webClientId) => throw new NotSupportedException();

    public Task<ZandleUser> SignInWithFacebook() => throw new NotSupportedException();
}
