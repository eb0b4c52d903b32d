namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>The line along which two cells see each other.</summary>
public enum PairDirectionVariant
{
    None = 0,
    Vertically = 1,
    Horizontally = 2,
    Diagonally = 3,
    OneByOne = 4,
}
