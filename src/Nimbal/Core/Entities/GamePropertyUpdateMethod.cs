namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How a game's value changes the stored one.</summary>
public enum GamePropertyUpdateMethod
{
    Ignore = 0,
    Sum = 1,
    Min = 2,
    Max = 3,
    Last = 4,
}
