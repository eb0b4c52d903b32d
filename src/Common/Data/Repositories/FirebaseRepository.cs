/*
 * Wraps FirebaseService for events, user properties and dynamic links. Links pass through
 * DynamicLinkPayloadMapper in both directions, so callers deal only in payloads. The service must
 * exist before any member is used, or Service throws.
 */
using System.Globalization;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class FirebaseRepository : IFirebaseRepository
{
    private static FirebaseService Service => FirebaseService.Instance ?? throw new InvalidOperationException("FirebaseServiceNotCreated");

    public Task Initialize() => Service.Initialize();

    public Task<Uri?> CreateDynamicLink(DynamicLinkPayload payload)
    {
        var config = ApplicationConfig.Runtime!;
        return Service.CreateDynamicLinkAsync(new(config.DynamicLinkPrefix, config.GameSiteUrl, DynamicLinkPayloadMapper.ToArgs(payload)));
    }

    public ISource<DynamicLinkPayload> OnReceiveDynamicLink() => Service.OnReceiveDynamicLink().Map(DynamicLinkPayloadMapper.Map);

    public DynamicLinkPayload LastReceivedDynamicLink()
    {
        var link = Service.LastReceivedDynamicLink().Get();
        // Get is called only once HasValue is known to be true; the None payload spares callers a
        // null check.
        return link.HasValue ? DynamicLinkPayloadMapper.Map(link.Get()) : DynamicLinkPayload.None;
    }

    public void SetAppFirstOpenTime(long time) => SetUserProperty("app_first_open_time", time.ToString(CultureInfo.InvariantCulture));

    public void SetSandboxUserProperty(bool isSandboxUser)
    {
        // The flag goes to two places: the service itself and a user property, which takes text,
        // hence 1 or 0.
        Service.IsSandboxUser = isSandboxUser;
        SetUserProperty("sandbox_user", isSandboxUser ? "1" : "0");
    }

    public void SetUserProperty(string key, string value) => Service.SetUserProperty(key, value);

    /// <summary>
    /// Filter has to come before Map, because the mapping calls Get on the optional link.
    /// </summary>
    public ISource<DynamicLinkPayload> OnDynamicLinkWaiting() =>
        Service.WaitingDynamicLink().Filter(static link => link.HasValue).Map(static link => DynamicLinkPayloadMapper.Map(link.Get()));

    public void LogEvent(string eventName, Dictionary<string, object>? args) => Service.LogEvent(eventName, args);
}
