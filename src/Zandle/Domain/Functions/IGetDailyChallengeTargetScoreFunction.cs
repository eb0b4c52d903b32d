namespace Kestrova.Zandle.Domain.Functions;

/// <summary>Tells the score that completes a day's challenge.</summary>
public interface IGetDailyChallengeTargetScoreFunction
{
    int Execute(DateTime day);
}
