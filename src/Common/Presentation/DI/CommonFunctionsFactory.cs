using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonFunctionsFactory(ICommonRepositoriesFactory repositoriesFactory) : ICommonFunctionsFactory
{
    private delegate T Report<out T>(
        IAppmetricaRepository appmetricaRepository,
        IAppsflyerRepository appsflyerRepository,
        IFirebaseRepository firebaseRepository,
        IFacebookRepository facebookRepository,
        IPlayerPrefsRepository playerPrefsRepository,
        ISessionDataRepository sessionDataRepository,
        ICommonAnalyticsEventsRepository analyticsEventsRepository);

    public IGetUserSubscriptionStatusFunction CreateGetUserSubscriptionStatusFunction() =>
        new GetUserSubscriptionStatusFunction(repositoriesFactory.CreatePurchasesRepository());

    public AnalyticsFunction CreateAnalyticsFunction() => Create(static (a, b, c, d, e, f, g) => new AnalyticsFunction(a, b, c, d, e, f, g));

    public ILogSettingsOpenFunction CreateLogSettingsOpenFunction() => Create(static (a, b, c, d, e, f, g) => new LogSettingsOpenFunction(a, b, c, d, e, f, g));

    public ILogInterstitialAdCloseFunction CreateLogInterAdCloseFunction() => Create(static (a, b, c, d, e, f, g) => new LogInterstitialAdCloseFunction(a, b, c, d, e, f, g));

    public ILogInterstitialAdOpenFunction CreateLogInterAdOpenFunction() => Create(static (a, b, c, d, e, f, g) => new LogInterstitialAdOpenFunction(a, b, c, d, e, f, g));

    public ILogCustomAdEventFunction CreateLogCustomAdEventFunction() => Create(static (a, b, c, d, e, f, g) => new LogCustomAdEventFunction(a, b, c, d, e, f, g));

    public ILogRewardedAdCloseFunction CreateLogRewardedAdCloseFunction() => Create(static (a, b, c, d, e, f, g) => new LogRewardedAdCloseFunction(a, b, c, d, e, f, g));

    public ILogRewardedAdOpenFunction CreateLogRewardedAdOpenFunction() => Create(static (a, b, c, d, e, f, g) => new LogRewardedAdOpenFunction(a, b, c, d, e, f, g));

    private T Create<T>(Report<T> create) => create(
        repositoriesFactory.CreateAppmetricaRepository(),
        repositoriesFactory.CreateAppsflyerRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        repositoriesFactory.CreateFacebookRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateSessionDataRepository(),
        repositoriesFactory.CreateAnalyticsEventsRepository());
}
