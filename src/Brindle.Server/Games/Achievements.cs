/*
 * Works out a player's achievements from his statistics each time they are asked for, and stores
 * nothing. Get measures the feat of each achievement in the rules, lets CountAt turn it into a
 * number of awards, and drops those at zero.
 */
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.Games;

/// <summary>What players have earned. It follows from what they have played, so it can be neither lost nor given twice.</summary>
internal static class Achievements
{
    /// <summary>The earned ones, with how often.</summary>
    public static IEnumerable<UserInventoryItemData> Get(Call call, PublicPlayer player)
    {
        var statistics = Statistics.Get(call, player);
        return call.Rules.Achievements
            .Select(achievement => Describe(call, achievement.Id, achievement.CountAt(Measure(achievement.Feat, statistics))))
            .Where(item => item.Amount > 0);
    }

    /// <summary>
    /// Relies on the order of Statistics.Get: the first entry is all games together, the others are
    /// one game each. Hours are cut to whole ones, so 7199 seconds count as 1.
    /// </summary>
    private static int Measure(Feat feat, List<GameStatisticsData> statistics) => feat switch
    {
        Feat.GamesPlayed => statistics[0].GamesPlayed,
        Feat.GamesWon => statistics[0].GamesWon,
        Feat.RoundsWon => statistics[0].RoundsWon,
        Feat.Points => statistics[0].TotalScore,
        Feat.HoursPlayed => (int)TimeSpan.FromSeconds(statistics[0].TimeInGame).TotalHours,
        _ => statistics.Skip(1).Count(game => game.GamesWon > 0),
    };

    private static UserInventoryItemData Describe(Call call, string id, int amount) => new()
    {
        Id = $"achievement-{id}",
        Name = call.Say(id),
        Description = call.Say($"{id}Text"),
        Image = id,
        ItemType = "achievement",
        ItemClass = "award",
        IsCumulative = true,
        Amount = amount,
    };
}
