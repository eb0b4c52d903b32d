using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Brindle.Server.Games;
using Kestrova.Brindle.Server.MiniGames;

namespace Kestrova.Brindle.Server;

/// <summary>Everything that is a matter of taste and not of code: prices, prizes, waiting times, seasons. It stands in files beside the program.</summary>
public sealed record HouseRules(
    EconomyRules Economy, ShopRules Shop, IReadOnlyList<SmallGameRules> MiniGames, CompetitionsRules Competitions, IReadOnlyList<Achievement> Achievements)
{
    public static HouseRules Load() => new(
        Read("Economy.json", HouseRulesJson.Default.EconomyRules),
        Read("Shop.json", HouseRulesJson.Default.ShopRules),
        Read("MiniGames.json", HouseRulesJson.Default.IReadOnlyListSmallGameRules),
        Read("Competitions.json", HouseRulesJson.Default.CompetitionsRules),
        Read("Achievements.json", HouseRulesJson.Default.IReadOnlyListAchievement));

    private static T Read<T>(string name, JsonTypeInfo<T> type)
    {
        using var file = File.OpenRead(Path.Combine(AppContext.BaseDirectory, "assets", "Brindle", "Server", name));
        return JsonSerializer.Deserialize(file, type) ?? throw new InvalidDataException($"{name} is empty");
    }
}
