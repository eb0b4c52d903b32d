using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Where reports go, and what they are made of. A missing service is left out.</summary>
public sealed record AnalyticsServices(
    IAppmetricaRepository? Appmetrica,
    IAppsflyerRepository? Appsflyer,
    IFirebaseRepository? Firebase,
    IFacebookRepository? Facebook,
    IPlayerPrefsRepository PlayerPrefs,
    ISessionDataRepository SessionData,
    ICommonAnalyticsEventsRepository Events);
