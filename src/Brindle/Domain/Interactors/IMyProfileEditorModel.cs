using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>
/// Who the player wants to be. Nothing is sent before <see cref="Save"/>. While an account of the social network is
/// connected, name and picture are those of that account.
/// </summary>
public interface IMyProfileEditorModel
{
    /// <summary>Loads the profile and the choices. A failed load may be tried again.</summary>
    Task Initialize();

    Task ConnectFacebookAccount();

    /// <summary>Brings back the name, picture and country from before the connection.</summary>
    Task DisconnectFacebookAccount();

    Task Save();

    IProperty<string> UserName();

    IProperty<string> UserAvatar();

    IProperty<string> UserCountry();

    IProperty<bool> IsFacebookAccountConencted();

    /// <summary>The present one comes first.</summary>
    IProperty<List<string>> AvailableAvatars();

    /// <inheritdoc cref="AvailableAvatars"/>
    IProperty<List<string>> AvailableCountries();

    IProperty<OperationState> LoadingState();

    IProperty<OperationState> SavingState();

    /// <summary>A name that is not taken is answered with the present one, so that an input field shows that again.</summary>
    void SetUserName(string userName);

    void SetUserAvatar(string userAvatar);

    void SetUserCountry(string userCountry);

    bool HasChanges();
}
