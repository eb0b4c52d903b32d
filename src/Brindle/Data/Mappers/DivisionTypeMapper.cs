/*
 * Finds a league's division by whole-number division of its index by three.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Three leagues make a division.</summary>
public static class DivisionTypeMapper
{
    /// <summary>
    /// Index 7 gives 7 / 3 = 2, Amethyst; from 15 on the result is Undefined.
    /// </summary>
    public static DivisionType Map(int leagueIndex) => (leagueIndex / 3) switch
    {
        0 => DivisionType.Gold,
        1 => DivisionType.Emerald,
        2 => DivisionType.Amethyst,
        3 => DivisionType.Ruby,
        4 => DivisionType.Sapphire,
        _ => DivisionType.Undefined,
    };
}
