using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes the single operations that both games share, a new one on each call.</summary>
public interface ICommonFunctionsFactory
{
    IGetUserSubscriptionStatusFunction CreateGetUserSubscriptionStatusFunction();

    AnalyticsFunction CreateAnalyticsFunction();

    ILogSettingsOpenFunction CreateLogSettingsOpenFunction();

    ILogInterstitialAdCloseFunction CreateLogInterAdCloseFunction();

    ILogInterstitialAdOpenFunction CreateLogInterAdOpenFunction();

    ILogCustomAdEventFunction CreateLogCustomAdEventFunction();

    ILogRewardedAdCloseFunction CreateLogRewardedAdCloseFunction();

    ILogRewardedAdOpenFunction CreateLogRewardedAdOpenFunction();
}
