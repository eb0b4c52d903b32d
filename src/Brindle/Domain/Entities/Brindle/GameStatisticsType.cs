namespace Kestrova.Common.Domain.Entities.Brindle;

/// <summary>Which games a line of statistics counts.</summary>
public enum GameStatisticsType
{
    None = 0,
    Overall = 1,
    AllFives = 2,
    Draw = 3,
    Block = 4,
}
