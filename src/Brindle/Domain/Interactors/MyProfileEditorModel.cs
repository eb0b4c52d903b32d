/*
 * Lets the player edit name, avatar and country, and connect or disconnect a Facebook account.
 * Initialize loads the profile and the choices; the setters then change the properties, and
 * HasChanges compares them with what was last loaded or saved. Save, connect and disconnect all go
 * through RunSaving, which admits one at a time and reports through the saving state. While
 * Facebook is connected, name and avatar can't be edited. The player's own ones are kept in the
 * preferences meanwhile and come back on disconnecting.
 */
using Kestrova.Common.Data.Players;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class MyProfileEditorModel(
    IBrindlePlayerPrefsRepository playerPrefsRepository,
    IResourcesRepository resourcesRepository,
    IFacebookRepository facebookRepository,
    IPlayersRepository playersRepository,
    ICloudUsersRepository usersRepository) : IMyProfileEditorModel
{
    private readonly BehaviorProperty<string> _userName = new("");
    private readonly BehaviorProperty<string> _userAvatar = new("");
    private readonly BehaviorProperty<string> _userCountry = new("");
    private readonly BehaviorProperty<bool> _isFacebookAccountConnected = new(false);
    private readonly BehaviorProperty<List<string>> _availableAvatars = new([]);
    private readonly BehaviorProperty<List<string>> _availableCountries = new([]);
    private readonly BehaviorProperty<OperationState> _loadingState = new(OperationState.None);
    private readonly BehaviorProperty<OperationState> _savingState = new(OperationState.None);
    private readonly ILogoutFacebookHandlerFunction _logoutFacebookHandlerFunction = LogoutFacebookHandlerFunction.Default;
    private readonly ILoginFacebookHandlerFunction _loginFacebookHandlerFunction = LoginFacebookHandlerFunction.Default;
    private readonly IProfileUpdateHandlerFunction _profileUpdateHandlerFunction = ProfileUpdateHandlerFunction.Default;

    /// <summary>As last loaded or saved.</summary>
    private (string Name, string Avatar, string Country) _initial = ("", "", "");

    public MyProfileEditorModel() : this(
        new BrindlePlayerPrefsRepository(), new ResourcesRepository(), new FacebookRepository(), new PlayersRepository(), new CloudUsersRepository())
    {
    }

    private (string Name, string Avatar, string Country) Current => (_userName.Get(), _userAvatar.Get(), _userCountry.Get());

    /// <summary>
    /// True during a save, a connect or a disconnect, as all three share one state.
    /// </summary>
    private bool IsSaving => _savingState.Get() == OperationState.InProgress;

    public async Task Initialize()
    {
        // Loads once; a call during or after a load does nothing. A failure puts the state back to
        // None, so that the caller may try again.
        if (_loadingState.Get() != OperationState.None)
            return;

        _loadingState.Set(OperationState.InProgress);
        try
        {
            await Load();
            _loadingState.Set(OperationState.Completed);
        }
        catch
        {
            _loadingState.Set(OperationState.None);
            throw;
        }
    }

    public Task Save() => RunSaving(async () =>
    {
        // An empty name is not sent to the server, and neither are the avatar and country edited
        // with it.
        if (_userName.Get().Length == 0)
            return;

        // Taken before the wait, so that what is remembered as saved is what was sent, whatever
        // the properties hold by then.
        var saved = Current;
        await UpdateUser(saved.Name, saved.Avatar, saved.Country);
        // Reached after the server took the change. If it refuses, the old values stay here and
        // HasChanges still reports the edits.
        _initial = saved;
        // What the network calls the player is not what he goes back to; the country is his own choice.
        if (_isFacebookAccountConnected.Get())
            playerPrefsRepository.UserCountry = saved.Country;
        else
            Remember(saved);
    });

    public Task ConnectFacebookAccount() => RunSaving(async () =>
    {
        // An existing login is used without asking again. Leaving the login ends in a
        // cancellation, which RunSaving passes on after putting the state back to None.
        if (!facebookRepository.IsLoggedIn() && !await Login())
            throw new OperationCanceledException();

        try
        {
            await TakeFacebookProfile();
        }
        catch
        {
            // Nobody is connected whom the server doesn't know by that name: at the next start he would be renamed without a word.
            facebookRepository.Logout();
            throw;
        }
    });

    public Task DisconnectFacebookAccount() => RunSaving(async () =>
    {
        var (_, avatar, country) = Current;
        // The values Remember stored while no account was connected; the country may also come
        // from a save made since.
        var own = (Name: playerPrefsRepository.UserName, Avatar: playerPrefsRepository.UserAvatar, Country: playerPrefsRepository.UserCountry);

        // First, for whoever is logged out and still has the network's name would lose his own to it.
        await UpdateUser(own.Name, own.Avatar, null);
        facebookRepository.Logout();
        _logoutFacebookHandlerFunction.Execute();
        _isFacebookAccountConnected.Set(facebookRepository.IsLoggedIn());
        // The player's own avatar goes to the front, and the one shown until now is taken out, as
        // it may be a network picture that doesn't belong to the game. If both are the same, it
        // stays in front.
        _availableAvatars.Set(PutFirst(_availableAvatars.Get(), own.Avatar, avatar));
        _availableCountries.Set(PutFirst(_availableCountries.Get(), own.Country, country));
        Show(own);
    });

    public IProperty<string> UserName() => _userName;

    public IProperty<string> UserAvatar() => _userAvatar;

    public IProperty<string> UserCountry() => _userCountry;

    public IProperty<bool> IsFacebookAccountConencted() => _isFacebookAccountConnected;

    public IProperty<List<string>> AvailableAvatars() => _availableAvatars;

    public IProperty<List<string>> AvailableCountries() => _availableCountries;

    public IProperty<OperationState> LoadingState() => _loadingState;

    public IProperty<OperationState> SavingState() => _savingState;

    public void SetUserName(string userName)
    {
        // An empty name, one set during saving or one set while connected is refused, and the
        // present name is set again in its place.
        var isTaken = userName.Length > 0 && !IsSaving && !_isFacebookAccountConnected.Get();
        _userName.Set(isTaken ? userName : _userName.Get());
    }

    public void SetUserAvatar(string userAvatar)
    {
        // While connected, the avatar stays as it is.
        if (!_isFacebookAccountConnected.Get())
            _userAvatar.Set(userAvatar);
    }

    public void SetUserCountry(string userCountry)
    {
        // Unlike name and avatar, the country can be changed while connected; it is refused while
        // saving.
        if (!IsSaving)
            _userCountry.Set(userCountry);
    }

    public bool HasChanges() =>
        (_userName.Get().Length > 0 && _userName.Get() != _initial.Name) || _userAvatar.Get() != _initial.Avatar || _userCountry.Get() != _initial.Country;

    private async Task Load()
    {
        // The cached profile comes first, so that something can be shown without a server. If
        // there is none, the device's own values are shown while the server is asked.
        var profile = await playersRepository.GetPlayerProfile(LoadingMode.Local, null);
        Show(profile);
        await ShowChoices();
        if (profile is null)
        {
            Show(await playersRepository.GetPlayerProfile(LoadingMode.Remote, null));
            // Built again because the avatar and country just loaded may differ from those put
            // first before.
            await ShowChoices();
        }

        _isFacebookAccountConnected.Set(facebookRepository.IsLoggedIn());
        // With an account connected, the profile may bear the network's name, which must not
        // overwrite the player's own in the preferences.
        if (!_isFacebookAccountConnected.Get())
            Remember(_initial);
    }

    /// <remarks>They come with the game, and are there also when no server is.</remarks>
    private async Task ShowChoices()
    {
        // The current avatar is put first even if it isn't among the game's pictures, so that the
        // selected one can be found in the list.
        _availableAvatars.Set(PutFirst(await resourcesRepository.GetAvatars(), _userAvatar.Get()));
        _availableCountries.Set(PutFirst(await resourcesRepository.GetCountries(), _userCountry.Get()));
    }

    /// <remarks>Whoever has no picture there keeps his own.</remarks>
    private async Task TakeFacebookProfile()
    {
        var account = await facebookRepository.GetAccount() ?? throw new InvalidOperationException("!facebook account is null");
        _loginFacebookHandlerFunction.Execute();
        var avatar = OneOf(account.Avatar, _userAvatar.Get());
        // Sent before anything is shown as connected. If the server refuses, the caller logs out
        // and the edited values stay on screen.
        await UpdateUser(account.Name, avatar, _userCountry.Get());
        _isFacebookAccountConnected.Set(facebookRepository.IsLoggedIn());
        // The country sent along is kept, and all three become the new starting point, so
        // HasChanges is false afterwards.
        Show((account.Name, avatar, _userCountry.Get()));
    }

    /// <returns>False when the player leaves the login.</returns>
    private async Task<bool> Login()
    {
        // Stays null if even the status request throws, which then counts as not logged in.
        FacebookCredentials? login = null;
        try
        {
            login = await facebookRepository.GetFacebookAppLoginStatus();
            if (!login.IsLoggedIn)
                login = await facebookRepository.Login();
        }
        catch (Exception exception)
        {
            // An exception is logged and not passed on; the status got before it, if any, decides
            // the outcome below.
            Log.Warning(exception);
        }

        // Outside the try, so that this exception is not swallowed. A login marked as failed
        // throws, a completed one gives true, and anything else, null included, gives false.
        return login is { HasFailed: true } ? throw new IOException("The social network refuses the login.") : login is { IsLoggedIn: true };
    }

    /// <summary>One at a time. After a failure everything edited is still there, to be sent again.</summary>
    private async Task RunSaving(Func<Task> save)
    {
        // A call during another run returns at once without an error and without running its own
        // work.
        if (IsSaving)
            return;

        _savingState.Set(OperationState.InProgress);
        try
        {
            await save();
            _savingState.Set(OperationState.Completed);
        }
        catch
        {
            // Back to None rather than Completed, so that IsSaving is false and the same action
            // can be tried again.
            _savingState.Set(OperationState.None);
            throw;
        }
    }

    private async Task UpdateUser(string name, string avatar, string? country)
    {
        await usersRepository.UpdateUser(name, avatar, country);
        // Runs after the server's answer, so a refused update doesn't trigger it.
        _profileUpdateHandlerFunction.Execute();
    }

    /// <summary>What no profile tells yet is as on this device.</summary>
    private void Show(PlayerProfile? profile)
    {
        var unsigned = LocalPlayer.Current;
        // Falls back field by field: a profile with a nickname but an empty country shows its own
        // nickname and the device's country.
        Show((OneOf(profile?.Nickname, unsigned.Name), OneOf(profile?.AvatarUrl, unsigned.Avatar), OneOf(profile?.Country, unsigned.Country)));
    }

    private void Show((string Name, string Avatar, string Country) user)
    {
        // Set before the properties, with the name last, so that by the time the name is set all
        // three match and HasChanges is false.
        _initial = user;
        _userCountry.Set(user.Country);
        _userAvatar.Set(user.Avatar);
        _userName.Set(user.Name);
    }

    /// <summary>
    /// Stores what DisconnectFacebookAccount goes back to, so callers first make sure that no
    /// account is connected.
    /// </summary>
    private void Remember((string Name, string Avatar, string Country) user) =>
        (playerPrefsRepository.UserName, playerPrefsRepository.UserAvatar, playerPrefsRepository.UserCountry) = user;

    /// <summary>
    /// An empty string counts as unknown, just like null.
    /// </summary>
    private static string OneOf(string? known, string otherwise) => string.IsNullOrEmpty(known) ? otherwise : known;

    /// <summary>
    /// From a, b, c with c first comes c, a, b; leaving out b gives c, a. The first one is added if
    /// it was missing and appears once. If it is empty, the list comes back unchanged, with nothing
    /// left out.
    /// </summary>
    private static List<string> PutFirst(List<string> choices, string first, string? without = null) =>
        first.Length == 0 ? choices : [first, .. choices.Where(choice => choice != first && choice != without)];
}
