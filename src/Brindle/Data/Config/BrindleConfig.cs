/*
 * Holds the fixed values of the game and reads the service keys through ThisGame.Setting. Nothing
 * is cached here: each property works out its value when it is read. The hosts and default styles
 * also serve as fallbacks in BrindleRuntimeConfigData.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Config;

/// <summary>What is fixed about Brindle when it is published. The keys of the services come from the environment that it is published in.</summary>
public sealed class BrindleConfig : ApplicationConfig
{
    public static BrindleConfig Instance { get; } = new();

    public override string CoreAppVersion => "v3";

    public override string iOSBundleId => "kestrova.brindle";

    public override string AndroidBundleId => "kestrova.brindle";

    public override string iOSMediationAppId => Setting("IOS_MEDIATION_APP_ID");

    public override string AndroidMediationAppId => Setting("MEDIATION_APP_ID");

    public override string AppMetricsApiKey => Setting("APP_METRICS_API_KEY");

    public override string AppStoreAppId => Setting("APP_STORE_ID");

    public override string AttributionDevKey => Setting("ATTRIBUTION_KEY");

    public override string GooglePlayPage => $"market://details?id={AndroidBundleId}";

    public override string AppStorePage => $"itms-apps://itunes.apple.com/app/id{AppStoreAppId}";

    public override string ShareUrl => "https://kestrova.example/brindle";

    public override string DynamicLinkPrefix => "https://brindle.kestrova.example";

    public override string GameSiteUrl => "https://kestrova.example/brindle";

    public string DatabaseName => "CommonDatabase";

    public int DatabaseVersion => 13;

    public string DefaultApplicationStyle => "DefaultGreen";

    /// <summary>How the tiles look at first.</summary>
    public string DefaultBrindleStyle => "ClassicWhite";

    public string GameId => "brindle";

    public string FirebaseApiClientVersion => "1.0";

    /// <summary>
    /// The setting is used as it stands, so it must include the scheme. The fallback has to carry
    /// LocalServer.Host, because LocalServer.Connect recognises its requests by that name and finds
    /// the port itself.
    /// </summary>
    public string FirebaseProductionHost => ThisGame.Setting("HOST") ?? $"http://{LocalServer.Host}";

    public string FirebaseSanboxHost => ThisGame.Setting("SANDBOX_HOST") ?? "https://brindle-sandbox.kestrova.example/api";

    /// <summary>
    /// Turns a missing key into an empty string, so callers see no null. The two hosts bypass this
    /// method because their own fallback needs the null.
    /// </summary>
    private static string Setting(string name) => ThisGame.Setting(name) ?? string.Empty;
}
