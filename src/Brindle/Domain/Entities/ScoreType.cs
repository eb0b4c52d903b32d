namespace Kestrova.Common.Domain.Entities;

/// <summary>A score that can be awarded.</summary>
public enum ScoreType
{
    None = 0,
    LeagueScore = 1,
}
