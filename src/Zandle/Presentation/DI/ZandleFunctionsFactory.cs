/*
 * Connects the game's operations to what they depend on, drawing on the repositories factory and,
 * for one function, the presentation mappers factory. The logging functions share a pattern: each
 * receives the result of its own call to the inherited CreateAnalyticsServices. The repositories
 * factory is also passed to the base class, so common and game functions draw on the same source.
 */
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc cref="IZandleFunctionsFactory"/>
public sealed class ZandleFunctionsFactory(
    IZandleRepositoriesFactory repositoriesFactory, IZandlePresentationMappersFactory presentationMappersFactory)
    : CommonFunctionsFactory(repositoriesFactory), IZandleFunctionsFactory
{
    public IGetDailyChallengeTargetScoreFunction CreateGetDailyChallengeTargetScoreFunction() => new GetDailyChallengeTargetScoreFunction();

    /// <summary>
    /// Fixes the user type to ZandleUser, which has to match the type of the auth repository it
    /// receives.
    /// </summary>
    public INimbalAuthorizationFunction<ZandleUser> CreateNimbalAuthorizationFunction() =>
        new NimbalAuthorizationFunction<ZandleUser>(repositoriesFactory.CreateNimbalAuthRepository());

    /// <summary>
    /// CreateAnalyticsServices is called when the function is made, so the function works with the
    /// services obtained at that moment. A change to that inherited method reaches every logging
    /// function below.
    /// </summary>
    public ILogTutorialCompleteFunction CreateLogTutorialCompletedFunction() => new LogTutorialCompleteFunction(CreateAnalyticsServices());

    public ILogTutorialStartFunction CreateLogTutorialStartFunction() => new LogTutorialStartFunction(CreateAnalyticsServices());

    public ILogTutorialSkipFunction CreateLogTutorialSkippedFunction() => new LogTutorialSkipFunction(CreateAnalyticsServices());

    public ILogTutorialStepCompleteFunction CreateLogTutorialStepCompletedFunction() => new LogTutorialStepCompleteFunction(CreateAnalyticsServices());

    public ILogGameStartFunction CreateLogGameStartFunction() => new LogGameStartFunction(CreateAnalyticsServices());

    public ILogGameResumeFunction CreateLogGameResumeFunction() => new LogGameResumeFunction(CreateAnalyticsServices());

    public ILogGameEndFunction CreateLogGameEndFunction() => new LogGameEndFunction(CreateAnalyticsServices());

    public ILogGameStageCompleteFunction CreateLogGameStageCompleteFunction() => new LogGameStageCompleteFunction(CreateAnalyticsServices());

    /// <summary>
    /// The daily challenge functions are separate classes from the ordinary game ones, so a change
    /// to how a game's start, resume or end is logged has to be made in both where it applies to
    /// both.
    /// </summary>
    public ILogDailyChallengeGameCompleteFunction CreateLogDailyChallengeGameCompleteFunction() => new LogDailyChallengeGameCompleteFunction(CreateAnalyticsServices());

    public ILogDailyChallengeGameFailFunction CreateLogDailyChallengeGameFailFunction() => new LogDailyChallengeGameFailFunction(CreateAnalyticsServices());

    public ILogDailyChallengeGameStartFunction CreateLogDailyChallengeGameStartFunction() => new LogDailyChallengeGameStartFunction(CreateAnalyticsServices());

    public ILogDailyChallengeGameResumeFunction CreateLogDailyChallengeGameResumeFunction() => new LogDailyChallengeGameResumeFunction(CreateAnalyticsServices());

    public ILogDailyChallengeGameEndFunction CreateLogDailyChallengeGameEndFunction() => new LogDailyChallengeGameEndFunction(CreateAnalyticsServices());

    public ILogLightbulbHintUseFunction CreateLogLightbulbHintUseFunction() => new LogLightbulbHintUseFunction(CreateAnalyticsServices());

    public ILogLightbulbHintGetFunction CreateLogLightbulbHintGetFunction() => new LogLightbulbHintGetFunction(CreateAnalyticsServices());

    /// <summary>
    /// Takes no dependencies, so whatever it works with has to come from its caller, the journey
    /// model.
    /// </summary>
    public IJourneyGameTargetFunction CreateJourneyGamePropertiesFunction() => new JourneyGameTargetFunction();

    /// <summary>
    /// Joins the content gateway, the holiday events repository and the id mapper. It asks for the
    /// repository itself, so the start-up model, which also requests one directly, relies on the
    /// repositories factory keeping a single instance for both to see the same state.
    /// </summary>
    public IInitializeHolidayEventContentHolderFunction CreateInitializeHolidayEventContentHolderFunction() =>
        new InitializeHolidayEventContentHolderFunction(
            repositoriesFactory.CreateHolidayEventContentHolderGateway(),
            repositoriesFactory.CreateHolidayEventsRepository(),
            presentationMappersFactory.CreateHolidayEventIdViewModelMapper());
}
