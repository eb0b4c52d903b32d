/*
 * Holds the fixed names for the puzzle's analytics events, their arguments and its two kinds of
 * game, on top of what the common base class supplies. It only answers with texts and sends
 * nothing itself. A changed text counts as a different name for whoever reads the reports.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc cref="IZandleAnalyticsEventsRepository"/>
public sealed class ZandleAnalyticsEventsRepository : CommonAnalyticsEventsRepository, IZandleAnalyticsEventsRepository
{
    public string GetTutorialStartEventName() => "tutorial_start";

    public string GetTutorialCompleteEventName() => "tutorial_complete";

    public string GetTutorialSkipEventName() => "tutorial_skip";

    public string GetTutorialStepCompleteEventName() => "tutorial_step_complete";

    public string GetTutorialTotalStepsArgName() => "total_steps";

    public string GetTutorialActiveStepArgName() => "active_step";

    public string GetDailyChallengeGameName() => "daily_challenge_game";

    public string GetClassicGameName() => "classic_game";

    public string GetStageArgName() => "stage";

    /// <summary>
    /// The text says dc where the method says DailyChallenge, so a search for one misses the other.
    /// </summary>
    public string GetIsDailyChallengeGameArgName() => "is_dc_game";

    public string GetGameStageCompleteEventName() => "game_stage_complete";

    public string GetLightbulbUseEventName() => "lightbulb_use";

    public string GetLightbulbGetEventName() => "lightbulb_get";
}
