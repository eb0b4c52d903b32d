using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonFunctionsFactory(ICommonRepositoriesFactory repositoriesFactory) : ICommonFunctionsFactory
{
    public IGetUserSubscriptionStatusFunction CreateGetUserSubscriptionStatusFunction() =>
        new GetUserSubscriptionStatusFunction(repositoriesFactory.CreatePurchasesRepository());

    public AnalyticsFunction CreateAnalyticsFunction() => new AnalyticsFunction(CreateAnalyticsServices());

    public ILogSettingsOpenFunction CreateLogSettingsOpenFunction() => new LogSettingsOpenFunction(CreateAnalyticsServices());

    public ILogInterstitialAdCloseFunction CreateLogInterAdCloseFunction() => new LogInterstitialAdCloseFunction(CreateAnalyticsServices());

    public ILogInterstitialAdOpenFunction CreateLogInterAdOpenFunction() => new LogInterstitialAdOpenFunction(CreateAnalyticsServices());

    public ILogCustomAdEventFunction CreateLogCustomAdEventFunction() => new LogCustomAdEventFunction(CreateAnalyticsServices());

    public ILogRewardedAdCloseFunction CreateLogRewardedAdCloseFunction() => new LogRewardedAdCloseFunction(CreateAnalyticsServices());

    public ILogRewardedAdOpenFunction CreateLogRewardedAdOpenFunction() => new LogRewardedAdOpenFunction(CreateAnalyticsServices());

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
