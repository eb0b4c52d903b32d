/*
 * Adds set-up by key and user properties to the event logging of IEventsRepository.
 */
namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The app-metrics service.</summary>
public interface IAppmetricaRepository : IEventsRepository
{
    void Initialize(string apiKey);

    void SetUserProperty(string key, string value);
}
