namespace Kestrova.Nimbal.Core.Entities;

/// <summary>Whether all days of a month are done.</summary>
public enum DcMonthState
{
    None = 0,
    InProgress = 1,
    Completed = 2,
}
