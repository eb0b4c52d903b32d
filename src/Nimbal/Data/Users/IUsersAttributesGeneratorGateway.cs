namespace Kestrova.Nimbal.Data.Users;

/// <summary>Makes up a name, an avatar and a country for a player who gave none.</summary>
public interface IUsersAttributesGeneratorGateway
{
    void SetGeneratorProperties(UsersAttributesGeneratorProperties properties);

    Task<string> GetRandomUserName();

    Task<string> GetRandomUserAvatar();

    /// <summary>The device's country in two lower-case letters, or the empty text.</summary>
    string GetCultureCountryCode();
}
