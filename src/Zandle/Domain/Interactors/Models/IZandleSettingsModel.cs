using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The game's settings: the shared switches, the player's account and the switch for internal testing.</summary>
public interface IZandleSettingsModel : ISettingsModel
{
    /// <summary>None until they are loaded.</summary>
    IProperty<NimbalCredentials?> Credentials();

    /// <summary>None until the player is loaded.</summary>
    IProperty<ZandleUser?> User();

    ISource<bool> IsSandboxModeEnabled();

    /// <summary>Loads the credentials and the player, first from the device and then from the cloud.</summary>
    void Initialize();

    void SignInWithFacebook();

    void SignInWithGoogle();

    void Authorize();

    void Logout();

    void ToggleSandboxMode();

    /// <summary>Somebody was signed in, here or anywhere else in the game.</summary>
    ISource<ZandleUser> OnUserChanged();
}
