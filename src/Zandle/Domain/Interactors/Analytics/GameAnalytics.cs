/*
 * Translates game events into analytics reports. HandleGameEvent picks the handler by the event's
 * type and, for hints, by its result. A daily challenge gets the general report first and then its
 * own. The class keeps no state, so an event handed in twice is reported twice.
 */
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Interactors.Analytics;

/// <inheritdoc />
public sealed class GameAnalytics(
    ILogGameStartFunction logGameStartFunction,
    ILogGameResumeFunction logGameResumeFunction,
    ILogGameEndFunction logGameEndFunction,
    ILogGameStageCompleteFunction logGameStageCompleteFunction,
    ILogDailyChallengeGameStartFunction logDailyChallengeGameStartFunction,
    ILogDailyChallengeGameResumeFunction logDailyChallengeGameResumeFunction,
    ILogDailyChallengeGameEndFunction logDailyChallengeGameEndFunction,
    ILogDailyChallengeGameFailFunction logDailyChallengeGameFailFunction,
    ILogDailyChallengeGameCompleteFunction logDailyChallengeGameCompleteFunction,
    ILogLightbulbHintGetFunction logLightbulbHintGetFunction,
    ILogLightbulbHintUseFunction logLightbulbHintUseFunction) : IGameAnalytics
{
    public void HandleGameEvent(GameEvent gameEvent)
    {
        // Events without a case here, and hints with another result than the two below, are passed
        // over silently.
        switch (gameEvent)
        {
            case GameStartedEvent started:
                OnStarted(started.Snapshot);
                break;
            case GameOverEvent over:
                OnOver(over.Result);
                break;
            case GameStageUpEvent stageUp:
                logGameStageCompleteFunction.Execute(stageUp.Snapshot.Stage, stageUp.Snapshot.IsDailyChallengeGame);
                break;
            case PlayerUsedLightbulbHintEvent { Result: UseLightbulbHintResult.HasPair }:
                logLightbulbHintUseFunction.Execute();
                break;
            case PlayerUsedLightbulbHintEvent { Result: UseLightbulbHintResult.BalanceIncreasedByAds }:
                logLightbulbHintGetFunction.Execute();
                break;
        }
    }

    private void OnStarted(GameSnapshot game)
    {
        // A restored game returns early so that it is not counted as a new start as well. A
        // restored daily challenge yields two resume reports and no start report.
        if (game.IsRestoredGame)
        {
            logGameResumeFunction.Execute(game.IsDailyChallengeGame);
            if (game.IsDailyChallengeGame)
                logDailyChallengeGameResumeFunction.Execute();
            return;
        }

        logGameStartFunction.Execute(game.IsDailyChallengeGame);
        if (game.IsDailyChallengeGame)
            logDailyChallengeGameStartFunction.Execute();
    }

    private void OnOver(GameResult result)
    {
        // Runs for both game types, and it also raises the stored count of ended games, so it must
        // run just once per game.
        logGameEndFunction.Execute(result);
        if (!result.IsDailyChallengeGame)
            return;
        logDailyChallengeGameEndFunction.Execute(result.IsDailyChallengeCompleted);
        // A daily challenge sends exactly one of these two after its end report. Only the failed
        // one needs the whole result, since it works out the percentage from the final score and
        // the target.
        if (result.IsDailyChallengeCompleted)
            logDailyChallengeGameCompleteFunction.Execute();
        else
            logDailyChallengeGameFailFunction.Execute(result);
    }
}
