/*
 * Offers the settings screen the current user, the credentials and the sandbox switch, and lets
 * the player change accounts. Initialize loads user and credentials independently of each other,
 * the user from the device first and then from the cloud. The sign-in methods, Authorize and
 * Logout go through ChangeUser, which publishes the user it gets back and loads the credentials
 * again.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Extentions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc cref="IZandleSettingsModel"/>
public sealed class ZandleSettingsModel(
    INimbalAuthRepository<ZandleUser> authRepository,
    INimbalUsersRepository<ZandleUser> usersRepository,
    IZandleSettingsRepository settingsRepository,
    IZandleConfigRepository zandleConfigRepository,
    IZandlePlayerPrefsRepository playerPrefsRepository)
    : SettingsModel<ISettingsRepository>(settingsRepository), IZandleSettingsModel
{
    private readonly BehaviorProperty<ZandleUser?> _user = new(null);
    private readonly BehaviorProperty<NimbalCredentials?> _credentials = new(null);
    private int _userLoad;

    public IProperty<NimbalCredentials?> Credentials() => _credentials;

    public IProperty<ZandleUser?> User() => _user;

    /// <summary>
    /// Anything but Enabled, None included, is shown as off.
    /// </summary>
    public ISource<bool> IsSandboxModeEnabled() => settingsRepository.SandboxMode().Map(static value => value.Value == OptionState.Enabled);

    public void ToggleSandboxMode() => Toggle(settingsRepository.SandboxMode());

    public ISource<ZandleUser> OnUserChanged() => authRepository.OnUserChanged();

    public void Initialize()
    {
        LoadCredentials().Forget();
        LoadUsers().Forget();
    }

    public void SignInWithFacebook() => ChangeUser(authRepository.SignInWithFacebook).Forget();

    /// <summary>
    /// The client id is read inside the lambda, so it is fetched when ChangeUser runs it, and a
    /// failure to read it is logged there like a failed sign-in.
    /// </summary>
    public void SignInWithGoogle() => ChangeUser(() => authRepository.SignInWithGoogle(zandleConfigRepository.GetGoogleWebClientId())).Forget();

    public void Authorize() => ChangeUser(authRepository.Authorize).Forget();

    public void Logout() => ChangeUser(authRepository.Logout).Forget();

    private async Task LoadUsers()
    {
        // Each run takes a new number, and LoadUser publishes only while its own is still the
        // latest.
        var load = ++_userLoad;
        await LoadUser(LoadingMode.Local, load);
        await LoadUser(LoadingMode.Remote, load);
    }

    /// <summary>An answer that comes after the player changed is not theirs.</summary>
    private async Task LoadUser(LoadingMode loadingMode, int load)
    {
        try
        {
            var user = await usersRepository.GetMyUser(loadingMode);
            if (load == _userLoad)
                _user.Set(user);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private async Task LoadCredentials()
    {
        try
        {
            _credentials.Set(await authRepository.GetCredentials());
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    private async Task ChangeUser(Func<Task<ZandleUser>> change)
    {
        try
        {
            // Nothing changes until the request has succeeded, so a cancelled or failed one leaves
            // user, sign-in time and credentials as they were. The credentials are asked for last,
            // because they belong to the account that has just been set.
            _user.Set(await change());
            playerPrefsRepository.PlayerSignInTime = WallClock.UtcNow.ToUnixTimestamp();
            LoadCredentials().Forget();
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
        }
    }
}
