namespace Kestrova.Common.Domain.Entities;

/// <summary>The five divisions of the leagues, from the lowest.</summary>
public enum DivisionType
{
    Undefined = 0,
    Gold = 1,
    Emerald = 2,
    Amethyst = 3,
    Ruby = 4,
    Sapphire = 5,
}
