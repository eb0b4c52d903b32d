/*
 * Answers the puzzle's questions about its settings. Nearly all answers come from the runtime
 * config, which is asked again at each call, while the Google client id comes from the app config.
 * Settings that stand for enums, hints or holiday events are turned into the game's types by the
 * injected mappers. Both configs also go to the common base class, which gets the user's id
 * through an override.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Core.Logs;
using Kestrova.Nimbal;
using Kestrova.Zandle.Data.Config;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc cref="IZandleConfigRepository"/>
public sealed class ZandleConfigRepository(
    ZandleConfig appConfig,
    ZandleRuntimeConfig runtimeConfig,
    IGameHintIdMapper gameHintIdMapper,
    IHolidayEventSettingsMapper holidayEventSettingsMapper,
    INumbersGenerationAlgorithmVariantMapper numbersGenerationAlgorithmVariantMapper,
    INimbalApplication nimbalApplication) : ConfigRepository(appConfig, runtimeConfig), IZandleConfigRepository
{
    /// <summary>
    /// Fetched at each access and not kept in a field, so a getter answers with what GetData
    /// returns at that moment.
    /// </summary>
    private ZandleRuntimeConfigData Values => runtimeConfig.GetData();

    public bool StartGameAfterTutorial() => Values.StartGameAfterTutorial;

    public bool IsAddNumbersHintInterstitialEnabled() => Values.IsAddNumbersInterstitialEnabled;

    public bool IsAdaptiveDifficultyEnabled() => Values.IsAdaptiveDifficultyEnabled;

    public string GetGoogleWebClientId() => appConfig.GoogleWebClientId;

    public float GetStartNumbersMatchingProbability() => Values.StartNumbersMatchingProbability;

    public float GetGamesPlayedDifficultyCoefficient() => Values.GamesPlayedDifficultyCoefficient;

    public float GetGameStageDifficultyCoefficient() => Values.GameStageDifficultyCoefficient;

    public int GetGamesPlayedThresholdToAppReview() => Values.GamesPlayedThresholdToAppReview;

    public int GetGamesPlayedPeriodToAppReview() => Values.GamesPlayedPeriodToAppReview;

    public int GetUndoInterstitialAdInterval() => Values.UndoInterstitialAdInterval;

    public int GetBombHintRadius() => Values.BombHintRadius;

    public NumbersGenerationAlgorithmVariant GetNumbersGenerationAlgorithm() =>
        numbersGenerationAlgorithmVariantMapper.Map(Values.NumbersGenerationAlgorithm);

    /// <summary>
    /// The text holds hints separated by '|', and their order is kept. Parts that map to None are
    /// dropped: three parts, one of them None, give two hints. An empty text still gives the mapper
    /// one empty part.
    /// </summary>
    public List<GameHintId> GetEnabledHints() =>
        [.. Values.EnabledHints.Split('|').Select(gameHintIdMapper.Map).Where(static hint => hint != GameHintId.None)];

    public int GetJourneyStartTime() => Values.JourneyStartTime;

    public int GetJourneyAnnounceTime() => Values.JourneyAnnounceTime;

    /// <summary>
    /// The text is parsed again at each call, and an exception while parsing or mapping reaches the
    /// caller.
    /// </summary>
    public List<HolidayEventSettings> GetHolidayEventsSettings() =>
        SerializableHolidayEventsSettings.Parse(Values.HolidayEventsSettings).ConvertAll(holidayEventSettingsMapper.Map);

    /// <remarks>Whoever writes to us because of damaged records needs no id to do so.</remarks>
    protected override string OnGetRemoteUserInfo()
    {
        try
        {
            return nimbalApplication.GetAuthorizationService().GetClientUserId();
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return string.Empty;
        }
    }
}
