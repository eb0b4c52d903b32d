/*
 * Wires single operations, such as starting analytics services, posting user data and logging
 * events, to the repositories they work on. The factory keeps only the repositories factory and
 * asks it again on each call, so a derived repositories factory that overrides a virtual method
 * changes what these functions receive. The logging functions all take the same bundle from
 * CreateAnalyticsServices, while the others list just the repositories they need. Building a
 * function does not run it.
 */
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Functions.Generic;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonFunctionsFactory(ICommonRepositoriesFactory repositoriesFactory) : ICommonFunctionsFactory
{
    /// <summary>
    /// The subscription status is worked out from the purchases repository alone.
    /// </summary>
    public IGetUserSubscriptionStatusFunction CreateGetUserSubscriptionStatusFunction() =>
        new GetUserSubscriptionStatusFunction(repositoriesFactory.CreatePurchasesRepository());

    /// <summary>
    /// Returns the class itself, not an interface, unlike the other methods here. It gets the same
    /// bundle as the logging functions.
    /// </summary>
    public AnalyticsFunction CreateAnalyticsFunction() => new AnalyticsFunction(CreateAnalyticsServices());

    /// <summary>
    /// Appsflyer is left out here and goes to the function from CreateInitializeAppsflyerFunction
    /// instead, so the two can be run at different moments.
    /// </summary>
    public IInitializeApplicationAnalyticsFunction CreateInitializeAppAnalyticsFunction() => new InitializeApplicationAnalyticsFunction(
        repositoriesFactory.CreateAppmetricaRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        repositoriesFactory.CreateFacebookRepository(),
        repositoriesFactory.CreateConfigRepository());

    public IInitializeAppsflyerFunction CreateInitializeAppsflyerFunction() =>
        new InitializeAppsflyerFunction(repositoriesFactory.CreateAppsflyerRepository(), repositoriesFactory.CreateConfigRepository());

    /// <summary>
    /// Takes the settings repository beside the configuration, so both are within reach of the same
    /// step.
    /// </summary>
    public IInitializeConfigFunction CreateInitializeConfigFunction() =>
        new InitializeConfigFunction(repositoriesFactory.CreateConfigRepository(), repositoriesFactory.CreateSettingsRepository());

    /// <summary>
    /// Works with Appmetrica, where the attribution function below has Appsflyer and the analytics
    /// events in its place.
    /// </summary>
    public IPostUserPassportDataFunction CreatePostUserPassportDataFunction() => new PostUserPassportDataFunction(
        repositoriesFactory.CreateAppmetricaRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreateAdsRepository());

    public IPostAttributionDataFunction CreatePostAttributionDataFunction() => new PostAttributionDataFunction(
        repositoriesFactory.CreateAnalyticsEventsRepository(),
        repositoriesFactory.CreateAppsflyerRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreateAdsRepository());

    /// <summary>
    /// From here down to the rewarded ad functions, each logger has its own bundle. To give all of
    /// them another service, extend CreateAnalyticsServices and the AnalyticsServices constructor;
    /// the methods themselves can stay as they are.
    /// </summary>
    public ILogAppodealConsentDialogOpenFunction CreateLogAppodealConsentDialogOpenFunction() => new LogAppodealConsentDialogOpenFunction(CreateAnalyticsServices());

    public ILogAppodealConsentDialogResultFunction CreateLogAppodealConsentDialogResultFunction() => new LogAppodealConsentDialogResultFunction(CreateAnalyticsServices());

    public ILogAppOpenFunction CreateLogAppOpenFunction() => new LogAppOpenFunction(CreateAnalyticsServices());

    public ILogFirstAppOpenFunction CreateLogFirstAppOpenFunction() => new LogFirstAppOpenFunction(CreateAnalyticsServices());

    public ILogNDayRetentionFunction CreateLogNDayRetentionFunction() => new LogNDayRetentionFunction(CreateAnalyticsServices());

    public ILogSDayRetentionFunction CreateLogSDayRetentionFunction() => new LogSDayRetentionFunction(CreateAnalyticsServices());

    public ILogRDayRetentionFunction CreateLogRDayRetentionFunction() => new LogRDayRetentionFunction(CreateAnalyticsServices());

    public ILogSettingsOpenFunction CreateLogSettingsOpenFunction() => new LogSettingsOpenFunction(CreateAnalyticsServices());

    public ILogLeaderboardOpenFunction CreateLogLeaderboardOpenFunction() => new LogLeaderboardOpenFunction(CreateAnalyticsServices());

    public ILogHomeOpenFunction CreateLogHomeOpenFunction() => new LogHomeOpenFunction(CreateAnalyticsServices());

    public ILogMainMenuOpenFunction CreateLogMainMenuOpenFunction() => new LogMainMenuOpenFunction(CreateAnalyticsServices());

    public ILogDailyChallengesOpenFunction CreateLogDailyChallengesOpenFunction() => new LogDailyChallengesOpenFunction(CreateAnalyticsServices());

    /// <summary>
    /// The method names of the interstitial pair say "InterAd" while the types say
    /// "InterstitialAd"; search for both forms when looking for uses.
    /// </summary>
    public ILogInterstitialAdCloseFunction CreateLogInterAdCloseFunction() => new LogInterstitialAdCloseFunction(CreateAnalyticsServices());

    public ILogInterstitialAdOpenFunction CreateLogInterAdOpenFunction() => new LogInterstitialAdOpenFunction(CreateAnalyticsServices());

    public ILogCustomAdEventFunction CreateLogCustomAdEventFunction() => new LogCustomAdEventFunction(CreateAnalyticsServices());

    public ILogRewardedAdCloseFunction CreateLogRewardedAdCloseFunction() => new LogRewardedAdCloseFunction(CreateAnalyticsServices());

    public ILogRewardedAdOpenFunction CreateLogRewardedAdOpenFunction() => new LogRewardedAdOpenFunction(CreateAnalyticsServices());

    /// <summary>
    /// Reads illustrations and logs nothing, so it gets no analytics bundle.
    /// CreateIllustrationsRepository is virtual in CommonRepositoriesFactory, which lets a game
    /// supply its own pages.
    /// </summary>
    public IGetDailyChallengesInfoFunction CreateGetDailyChallengesInfoFunction() =>
        new GetDailyChallengesInfoFunction(repositoriesFactory.CreateIllustrationsRepository());

    /// <summary>Made anew for each report, so that none shares its repositories with another.</summary>
    protected AnalyticsServices CreateAnalyticsServices() => new(
        repositoriesFactory.CreateAppmetricaRepository(),
        repositoriesFactory.CreateAppsflyerRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        repositoriesFactory.CreateFacebookRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateSessionDataRepository(),
        repositoriesFactory.CreateAnalyticsEventsRepository());
}
