/*
 * Lists the operations that the other factories and the application can ask for without knowing
 * which repositories stand behind them. CommonActionsFactory takes the retention and app-open
 * loggers from here, and CommonInteractorsFactory takes two functions for daily challenges. A
 * method added here must also be added to CommonFunctionsFactory.
 */
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Functions.Generic;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes the single operations that both games share, a new one on each call.</summary>
public interface ICommonFunctionsFactory
{
    IGetUserSubscriptionStatusFunction CreateGetUserSubscriptionStatusFunction();

    /// <summary>
    /// The only method here that returns a class, so callers depend on AnalyticsFunction directly.
    /// </summary>
    AnalyticsFunction CreateAnalyticsFunction();

    IInitializeApplicationAnalyticsFunction CreateInitializeAppAnalyticsFunction();

    IInitializeAppsflyerFunction CreateInitializeAppsflyerFunction();

    IInitializeConfigFunction CreateInitializeConfigFunction();

    IPostUserPassportDataFunction CreatePostUserPassportDataFunction();

    IPostAttributionDataFunction CreatePostAttributionDataFunction();

    ILogAppodealConsentDialogOpenFunction CreateLogAppodealConsentDialogOpenFunction();

    ILogAppodealConsentDialogResultFunction CreateLogAppodealConsentDialogResultFunction();

    ILogAppOpenFunction CreateLogAppOpenFunction();

    ILogFirstAppOpenFunction CreateLogFirstAppOpenFunction();

    /// <summary>
    /// The N, R and S day functions have separate interfaces, so mixing them up in a constructor
    /// call fails to compile.
    /// </summary>
    ILogNDayRetentionFunction CreateLogNDayRetentionFunction();

    ILogSDayRetentionFunction CreateLogSDayRetentionFunction();

    ILogRDayRetentionFunction CreateLogRDayRetentionFunction();

    ILogSettingsOpenFunction CreateLogSettingsOpenFunction();

    ILogLeaderboardOpenFunction CreateLogLeaderboardOpenFunction();

    ILogHomeOpenFunction CreateLogHomeOpenFunction();

    ILogMainMenuOpenFunction CreateLogMainMenuOpenFunction();

    ILogDailyChallengesOpenFunction CreateLogDailyChallengesOpenFunction();

    ILogInterstitialAdCloseFunction CreateLogInterAdCloseFunction();

    ILogInterstitialAdOpenFunction CreateLogInterAdOpenFunction();

    ILogCustomAdEventFunction CreateLogCustomAdEventFunction();

    ILogRewardedAdCloseFunction CreateLogRewardedAdCloseFunction();

    ILogRewardedAdOpenFunction CreateLogRewardedAdOpenFunction();

    /// <summary>
    /// Goes into the daily challenges model together with the function from
    /// CreateLogDailyChallengesOpenFunction.
    /// </summary>
    IGetDailyChallengesInfoFunction CreateGetDailyChallengesInfoFunction();
}
