using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>Players who collect points for a while, in groups.</summary>
/// <param name="Id">Players read its name under this one in the texts.</param>
/// <param name="Class">One of <see cref="Core.Cloud.Data.Constants.TournamentClass"/>.</param>
/// <param name="GroupSize">So many compete with one another; who comes later opens the next group.</param>
/// <param name="WithinLeague">Whether only players of one league meet.</param>
public sealed record Competition(
    string Id, string Class, Period Period, int GroupSize, bool WithinLeague, IReadOnlyList<AwardData> Awards)
{
    /// <summary>The awards, and a medal for each of the best.</summary>
    internal IReadOnlyList<AwardData> Prizes { get; } = [.. Awards.Select(award => Medals.AddTo(award, Id))];

    /// <summary>Whether players meet in tables that have a last place.</summary>
    internal bool HasGroups => GroupSize < int.MaxValue;

    internal Season SeasonAt(DateTimeOffset time) => Season.At(Period, time);

    /// <summary>Whether there is, or was, a season of that number.</summary>
    internal bool HasBegun(int season, DateTimeOffset time) => season >= 0 && season <= SeasonAt(time).Number;

    internal Season SeasonOf(int number) => Season.Of(Period, number);
}
