using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.Games;

/// <summary>What players have earned. It follows from what they have played, so it can be neither lost nor given twice.</summary>
internal static class Achievements
{
    /// <summary>The earned ones, with how often.</summary>
    public static IEnumerable<UserInventoryItemData> Get(Call call, string player)
    {
        var all = Statistics.Get(call, player, Statistics.Overall);
        var variantsWon = Statistics.Games.Count(game => Statistics.Get(call, player, game).GamesWon > 0);
        return call.Rules.Achievements
            .Select(achievement => achievement.ToItem(achievement.CountAt(Measure(achievement.Feat, all, variantsWon))))
            .Where(item => item.Amount > 0);
    }

    private static int Measure(Feat feat, GameStatisticsData all, int variantsWon) => feat switch
    {
        Feat.GamesPlayed => all.GamesPlayed,
        Feat.GamesWon => all.GamesWon,
        Feat.RoundsWon => all.RoundsWon,
        Feat.Points => all.TotalScore,
        Feat.HoursPlayed => (int)TimeSpan.FromSeconds(all.TimeInGame).TotalHours,
        Feat.VariantsWon => variantsWon,
        _ => 0,
    };
}
