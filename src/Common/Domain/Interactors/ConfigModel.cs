using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The links that a player may follow out of the game.</summary>
public interface IConfigModel
{
    /// <summary>Opens a letter to the support that already tells about the game and the machine.</summary>
    string GetContactUsUrl();

    string GetContactUsEmail();

    string GetTermsOfUseUrl();

    string GetPrivacyPolicyUrl();
}

/// <inheritdoc />
public sealed class ConfigModel(IConfigRepository configRepository) : IConfigModel
{
    public string GetContactUsUrl()
    {
        var body = $"\n\n\n\n\n {configRepository.GetApplicationInfo()}\n{configRepository.GetSystemInfo()}\nUID:{configRepository.GetClientUserId()}";
        return $"mailto:{GetContactUsEmail()}?subject={Uri.EscapeDataString("Contact Us")}&body={Uri.EscapeDataString(body)}";
    }

    public string GetContactUsEmail() => configRepository.GetContactUsEmail();

    public string GetTermsOfUseUrl() => configRepository.GetTermsOfUseUrl();

    public string GetPrivacyPolicyUrl() => configRepository.GetPrivacyPolicyUrl();
}
