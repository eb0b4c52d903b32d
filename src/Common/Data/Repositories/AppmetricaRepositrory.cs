/*
 * Forwards analytics calls to the single AppmetricaService instance, which must have been created
 * before any member here is used; otherwise Service throws InvalidOperationException. The instance
 * is looked up on each call and not kept.
 */
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class AppmetricaRepositrory : IAppmetricaRepository
{
    private static AppmetricaService Service =>
        AppmetricaService.Instance ?? throw new InvalidOperationException("Appmetrica Service is not created!");

    public void Initialize(string apiKey) => Service.Initialize(apiKey);

    public void SetUserProperty(string key, string value) => Service.SetRemoteUserProperty(key, value);

    public void LogEvent(string eventName, Dictionary<string, object>? args) => Service.LogEvent(eventName, args);
}
