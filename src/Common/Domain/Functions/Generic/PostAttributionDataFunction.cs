/*
 * Waits for the attribution data, then sets the app version and each usable entry as user
 * properties, both in Firebase and for the ads. The hook OnPostAttributionData runs last, so an
 * override finds these properties already posted. Nothing is caught: if the wait fails, nothing is
 * posted.
 */
using System.Globalization;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Tells the cloud's analytics and the ads where this install came from.</summary>
public interface IPostAttributionDataFunction
{
    Task Execute();
}

/// <inheritdoc />
public class PostAttributionDataFunction(
    ICommonAnalyticsEventsRepository analyticsEventsRepository,
    IAppsflyerRepository appsflyerRepository,
    IFirebaseRepository firebaseRepository,
    IConfigRepository configRepository,
    IAdsRepository adsRepository) : IPostAttributionDataFunction
{
    protected IAdsRepository AdsRepository => adsRepository;

    public async Task Execute()
    {
        var data = await appsflyerRepository.GetConversationData();
        Post(analyticsEventsRepository.GetAppVersionArgName(), configRepository.GetCoreAppVersion());
        foreach (var (key, value) in data)
        {
            // An entry with an empty key or a null value is skipped. The invariant culture keeps
            // 0.5 as "0.5" on devices that write a decimal comma.
            if (key.Length > 0 && value is not null)
                Post(key, Convert.ToString(value, CultureInfo.InvariantCulture)!);
        }

        OnPostAttributionData();
    }

    /// <summary>For what a game itself tells the ads.</summary>
    protected virtual void OnPostAttributionData()
    {
    }

    private void Post(string key, string value)
    {
        firebaseRepository.SetUserProperty(key, value);
        adsRepository.SetUserProperty(key, value);
    }
}
