/*
 * Describes a league by id, index, tier and division.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>One of the fifteen leagues.</summary>
public class BaseLeagueInfo(string id, int index, int tier, DivisionType division)
{
    public string Id { get; } = id;

    public int Index { get; } = index;

    public int Tier { get; } = tier;

    public DivisionType Division { get; } = division;

    /// <summary>
    /// Built anew at each read, so test IsNone instead of comparing references.
    /// </summary>
    public static BaseLeagueInfo None => new("", 0, 0, DivisionType.Undefined) { IsNone = true };

    public bool IsNone { get; set; }
}
