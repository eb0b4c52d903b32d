namespace Kestrova.Brindle.Server.Competitions;

/// <param name="League">The season in which one climbs and falls.</param>
/// <param name="Leagues">How many leagues there are.</param>
/// <param name="Rising">So many of a group rise into the next league.</param>
/// <param name="Falling">So many of a group fall into the one below.</param>
public sealed record CompetitionsRules(Competition League, int Leagues, int Rising, int Falling, IReadOnlyList<Competition> Tournaments)
{
    /// <summary>The points of all time, among all players.</summary>
    internal static readonly Competition Ever = new("ever", "", Period.Ever, int.MaxValue, false, []);

    internal IReadOnlyList<Competition> All { get; } = [Ever, League, .. Tournaments];

    /// <summary>None where the rules have changed since.</summary>
    internal Competition? Find(string id) => All.FirstOrDefault(competition => competition.Id == id);
}
