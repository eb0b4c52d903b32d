/*
 * Declares the identifiers, keys, addresses and limits that belong to one published game. A game
 * derives from it, must supply the abstract members and may override the virtual ones, which hold
 * shared defaults. Runtime is the shared access point and stays null until something assigns it,
 * so readers have to expect null.
 */
namespace Kestrova.Common.Data.Config;

/// <summary>What is fixed about a game when it is published.</summary>
public abstract class ApplicationConfig
{
    /// <summary>The running game's.</summary>
    public static ApplicationConfig? Runtime { get; set; }

    public abstract string CoreAppVersion { get; }

    public abstract string iOSBundleId { get; }

    public abstract string AndroidBundleId { get; }

    public abstract string iOSMediationAppId { get; }

    public abstract string AndroidMediationAppId { get; }

    public abstract string AppMetricsApiKey { get; }

    public abstract string AppStoreAppId { get; }

    public abstract string AttributionDevKey { get; }

    public abstract string GooglePlayPage { get; }

    public abstract string AppStorePage { get; }

    public abstract string ShareUrl { get; }

    public abstract string DynamicLinkPrefix { get; }

    public abstract string GameSiteUrl { get; }

    public virtual string ContactUsEmail => "support@kestrova.example";

    /// <summary>Milliseconds that a request to the cloud may take.</summary>
    public virtual int DefaultTimeout => 10000;

    public virtual string TermsOfUseURL => "https://kestrova.example/terms";

    public virtual string PrivacyPolicyURL => "https://kestrova.example/privacy";

    /// <summary>
    /// A constant and not a detected value: a build for another store has to override it.
    /// </summary>
    public virtual string Store => "googlePlay";
}
