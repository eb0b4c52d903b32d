namespace Kestrova.Common.Presentation.Models;

/// <summary>Which games a section of statistics is about.</summary>
public enum StatisticsVariant
{
    Overview = 0,
    AllFives = 1,
    Block = 2,
    Draw = 3,
}
