namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Counts how often the application was opened today.</summary>
public interface IDailyDataRepository
{
    /// <summary>Starts counting anew when the day of the year is another one.</summary>
    void SetActiveDay(int day);

    int GetAppOpenCount();

    void IncrementAppOpenCount();
}
