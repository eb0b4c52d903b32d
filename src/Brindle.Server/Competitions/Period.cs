namespace Kestrova.Brindle.Server.Competitions;

/// <summary>How long a season of a competition lasts. All begin at midnight UTC, and a week on Monday.</summary>
public enum Period
{
    Ever,
    Day,
    Week,
    Month,
}
