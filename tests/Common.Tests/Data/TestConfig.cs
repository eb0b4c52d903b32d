/*
 * Supplies a concrete `ApplicationConfig` whose properties return constants, so that tests can
 * build a `ConfigRepository` without a real application's settings; it holds no state, and one
 * instance reads like another.
 */
using Kestrova.Common.Data.Config;

namespace Kestrova.Common.Tests.Data;

internal sealed class TestConfig : ApplicationConfig
{
    public override string CoreAppVersion => "v1";

    public override string iOSBundleId => "test";

    public override string AndroidBundleId => "test";

    public override string iOSMediationAppId => "";

    public override string AndroidMediationAppId => "";

    public override string AppMetricsApiKey => "";

    public override string AppStoreAppId => "";

    public override string AttributionDevKey => "";

    public override string GooglePlayPage => "";

    public override string AppStorePage => "";

    public override string ShareUrl => "";

    public override string DynamicLinkPrefix => "https://play.example";

    /// <summary>
    /// Already carries a query, so a parameter appended to it has to follow with `&amp;`.
    /// </summary>
    public override string GameSiteUrl => "https://site.example/game?lang=en";
}
