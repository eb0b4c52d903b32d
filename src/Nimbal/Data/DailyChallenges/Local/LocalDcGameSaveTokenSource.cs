namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>What is signed of a day's saved game.</summary>
public readonly record struct LocalDcGameSaveTokenSource(long DayTimestamp, string GameId, string Data)
{
    public override string ToString() => $"{DayTimestamp}-{GameId}-{Data}";
}
