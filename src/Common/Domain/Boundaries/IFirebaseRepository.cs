using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The cloud back end's analytics, and the links that it makes and delivers.</summary>
public interface IFirebaseRepository : IEventsRepository
{
    Task Initialize();

    /// <returns>Nothing when the cloud back end is not available.</returns>
    Task<Uri?> CreateDynamicLink(DynamicLinkPayload payload);

    ISource<DynamicLinkPayload> OnReceiveDynamicLink();

    DynamicLinkPayload LastReceivedDynamicLink();

    /// <param name="time">Unix seconds.</param>
    void SetAppFirstOpenTime(long time);

    /// <summary>Marks those who test the game; they also get the cloud's values without delay.</summary>
    void SetSandboxUserProperty(bool isSandboxUser);

    void SetUserProperty(string key, string value);

    /// <summary>A link that was opened where nobody can follow it. Whoever next listens to <see cref="OnReceiveDynamicLink"/> gets it.</summary>
    ISource<DynamicLinkPayload> OnDynamicLinkWaiting();
}
