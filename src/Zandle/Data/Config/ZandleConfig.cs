using Kestrova.Common.Data.Config;

namespace Kestrova.Zandle.Data.Config;

/// <summary>What is fixed about Zandle when it is published. The keys of the services come from the environment that it is published in.</summary>
public sealed class ZandleConfig : ApplicationConfig
{
    private ZandleConfig()
    {
    }

    public static ZandleConfig Instance { get; } = new();

    public override string CoreAppVersion => "v1";

    public override string iOSBundleId => "kestrova.zandle";

    public override string AndroidBundleId => "kestrova.zandle";

    public override string iOSMediationAppId => Setting("ZANDLE_IOS_MEDIATION_APP_ID");

    public override string AndroidMediationAppId => Setting("ZANDLE_MEDIATION_APP_ID");

    public override string AppMetricsApiKey => Setting("ZANDLE_APP_METRICS_API_KEY");

    public override string AppStoreAppId => Setting("ZANDLE_APP_STORE_ID");

    public override string AttributionDevKey => Setting("ZANDLE_ATTRIBUTION_KEY");

    public override string GooglePlayPage => $"market://details?id={AndroidBundleId}";

    public override string AppStorePage => $"itms-apps://itunes.apple.com/app/id{AppStoreAppId}";

    public override string ShareUrl => "https://kestrova.example/zandle";

    public override string DynamicLinkPrefix => "https://zandle.kestrova.example";

    public override string GameSiteUrl => "https://kestrova.example/zandle";

    /// <summary>The id under which the game signs players in with Google.</summary>
    public string GoogleWebClientId => Setting("ZANDLE_GOOGLE_WEB_CLIENT_ID");

    /// <summary>Where the social network takes conversions, up to the version; without all three settings none are sent.</summary>
    public string ConversionsAddress => Setting("ZANDLE_CONVERSIONS_ADDRESS");

    public string ConversionsPixelId => Setting("ZANDLE_CONVERSIONS_PIXEL_ID");

    public string ConversionsAccessToken => Setting("ZANDLE_CONVERSIONS_ACCESS_TOKEN");

    private static string Setting(string name) => System.Environment.GetEnvironmentVariable(name) ?? string.Empty;
}
