using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The social network: its app events, and the player's account there.</summary>
public interface IFacebookRepository : IEventsRepository
{
    /// <summary>Tells whether it worked.</summary>
    Task<bool> Initialize();

    bool IsLoggedIn();

    void Logout();

    /// <summary>Waits for as long as the player takes.</summary>
    Task<FacebookCredentials> Login();

    Task<FacebookCredentials> GetFacebookAppLoginStatus();

    /// <returns>Nothing when nobody is logged in, or the profile cannot be read.</returns>
    Task<FacebookAccount?> GetAccount();

    string GetSdkVersion();

    /// <summary>Sends the event from server to server, where no other app on the device can hold it back.</summary>
    void LogConversionEvent(string eventName, Dictionary<string, object>? args);

    void LogPurchase(float amount, string currency, Dictionary<string, object>? args);
}
