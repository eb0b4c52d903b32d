namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How many days of a range are begun and how many are done.</summary>
public readonly record struct DcDaysProgress(int DaysInProgress, int DaysCompleted)
{
    public override string ToString() => $"'{DaysInProgress}', '{DaysCompleted}'";
}
