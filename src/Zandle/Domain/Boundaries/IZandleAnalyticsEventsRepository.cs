/*
 * Supplies the strings under which analytics on the tutorial, finished stages and lightbulb hints
 * are reported, next to the inherited common ones: names of events, of their arguments and of the
 * two kinds of game.
 */
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The names of the events that only this game reports.</summary>
public interface IZandleAnalyticsEventsRepository : ICommonAnalyticsEventsRepository
{
    string GetTutorialStartEventName();

    string GetTutorialCompleteEventName();

    string GetTutorialSkipEventName();

    string GetTutorialStepCompleteEventName();

    string GetTutorialTotalStepsArgName();

    string GetTutorialActiveStepArgName();

    string GetDailyChallengeGameName();

    string GetClassicGameName();

    string GetStageArgName();

    string GetIsDailyChallengeGameArgName();

    string GetGameStageCompleteEventName();

    string GetLightbulbUseEventName();

    string GetLightbulbGetEventName();
}
