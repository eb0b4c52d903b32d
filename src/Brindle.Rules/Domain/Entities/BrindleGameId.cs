namespace Kestrova.Common.Domain.Entities;

/// <summary>The variant as menus, configuration and cloud know it.</summary>
public enum BrindleGameId
{
    None = 0,
    AllFives = 1,
    Draw = 2,
    Block = 3,
}
