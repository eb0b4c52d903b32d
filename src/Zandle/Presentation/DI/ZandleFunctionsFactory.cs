using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Domain.Functions.Analytics;
using Kestrova.Zandle.Presentation.Mappers;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc cref="IZandleFunctionsFactory"/>
public sealed class ZandleFunctionsFactory(IZandleRepositoriesFactory repositoriesFactory)
    : CommonFunctionsFactory(repositoriesFactory), IZandleFunctionsFactory
{
    private delegate T Report<out T>(
        IAppmetricaRepository appmetricaRepository,
        IAppsflyerRepository appsflyerRepository,
        IFirebaseRepository firebaseRepository,
        IFacebookRepository facebookRepository,
        IPlayerPrefsRepository playerPrefsRepository,
        ISessionDataRepository sessionDataRepository,
        IZandleAnalyticsEventsRepository analyticsEventsRepository);

    public IGetDailyChallengeTargetScoreFunction CreateGetDailyChallengeTargetScoreFunction() => new GetDailyChallengeTargetScoreFunction();

    public ILogTutorialCompleteFunction CreateLogTutorialCompletedFunction() => Create(static (a, b, c, d, e, f, g) => new LogTutorialCompleteFunction(a, b, c, d, e, f, g));

    public ILogTutorialStartFunction CreateLogTutorialStartFunction() => Create(static (a, b, c, d, e, f, g) => new LogTutorialStartFunction(a, b, c, d, e, f, g));

    public ILogTutorialSkipFunction CreateLogTutorialSkippedFunction() => Create(static (a, b, c, d, e, f, g) => new LogTutorialSkipFunction(a, b, c, d, e, f, g));

    public ILogTutorialStepCompleteFunction CreateLogTutorialStepCompletedFunction() => Create(static (a, b, c, d, e, f, g) => new LogTutorialStepCompleteFunction(a, b, c, d, e, f, g));

    public ILogGameStartFunction CreateLogGameStartFunction() => Create(static (a, b, c, d, e, f, g) => new LogGameStartFunction(a, b, c, d, e, f, g));

    public ILogGameResumeFunction CreateLogGameResumeFunction() => Create(static (a, b, c, d, e, f, g) => new LogGameResumeFunction(a, b, c, d, e, f, g));

    public ILogGameEndFunction CreateLogGameEndFunction() => Create(static (a, b, c, d, e, f, g) => new LogGameEndFunction(a, b, c, d, e, f, g));

    public ILogGameStageCompleteFunction CreateLogGameStageCompleteFunction() => Create(static (a, b, c, d, e, f, g) => new LogGameStageCompleteFunction(a, b, c, d, e, f, g));

    public ILogDailyChallengeGameCompleteFunction CreateLogDailyChallengeGameCompleteFunction() => Create(static (a, b, c, d, e, f, g) => new LogDailyChallengeGameCompleteFunction(a, b, c, d, e, f, g));

    public ILogDailyChallengeGameFailFunction CreateLogDailyChallengeGameFailFunction() => Create(static (a, b, c, d, e, f, g) => new LogDailyChallengeGameFailFunction(a, b, c, d, e, f, g));

    public ILogDailyChallengeGameStartFunction CreateLogDailyChallengeGameStartFunction() => Create(static (a, b, c, d, e, f, g) => new LogDailyChallengeGameStartFunction(a, b, c, d, e, f, g));

    public ILogDailyChallengeGameResumeFunction CreateLogDailyChallengeGameResumeFunction() => Create(static (a, b, c, d, e, f, g) => new LogDailyChallengeGameResumeFunction(a, b, c, d, e, f, g));

    public ILogDailyChallengeGameEndFunction CreateLogDailyChallengeGameEndFunction() => Create(static (a, b, c, d, e, f, g) => new LogDailyChallengeGameEndFunction(a, b, c, d, e, f, g));

    public ILogLightbulbHintUseFunction CreateLogLightbulbHintUseFunction() => Create(static (a, b, c, d, e, f, g) => new LogLightbulbHintUseFunction(a, b, c, d, e, f, g));

    public ILogLightbulbHintGetFunction CreateLogLightbulbHintGetFunction() => Create(static (a, b, c, d, e, f, g) => new LogLightbulbHintGetFunction(a, b, c, d, e, f, g));

    public IJourneyGameTargetFunction CreateJourneyGamePropertiesFunction() => new JourneyGameTargetFunction();

    public IInitializeHolidayEventContentHolderFunction CreateInitializeHolidayEventContentHolderFunction() =>
        new InitializeHolidayEventContentHolderFunction(
            repositoriesFactory.CreateHolidayEventContentHolderGateway(),
            repositoriesFactory.CreateHolidayEventsRepository(),
            new HolidayEventIdViewModelMapper());

    private T Create<T>(Report<T> create) => create(
        repositoriesFactory.CreateAppmetricaRepository(),
        repositoriesFactory.CreateAppsflyerRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        repositoriesFactory.CreateFacebookRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateSessionDataRepository(),
        repositoriesFactory.CreateAnalyticsEventsRepository());
}
