/*
 * Reads the adjustable rules from JSON files beside the program and gathers them in one record.
 * Load has Read deserialize each file with the metadata from HouseRulesJson; construction then
 * derives Items from the shop's styles and the competitions' medals. An id may occur only once
 * across both, since ToDictionary throws on a duplicate.
 */
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Brindle.Server.Games;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server;

/// <summary>Everything that is a matter of taste and not of code: prices, prizes, waiting times, seasons. It stands in files beside the program.</summary>
public sealed record HouseRules(
    EconomyRules Economy,
    ShopRules Shop,
    IReadOnlyList<MiniGameRules> MiniGames,
    CompetitionsRules Competitions,
    RivalsRules Rivals,
    IReadOnlyList<Achievement> Achievements,
    Texts Texts)
{
    /// <summary>All that a player can own, by its id.</summary>
    internal IReadOnlyDictionary<string, CatalogItemData> Items { get; } =
        Shop.Styles.Select(style => style.Item).Concat(Medals.All(Competitions)).ToDictionary(item => item.Id);

    /// <summary>
    /// HouseRulesJson refuses unknown members and missing constructor parameters, so a misspelt
    /// name in a file ends loading with a JsonException instead of leaving a default value.
    /// </summary>
    public static HouseRules Load() => new(
        Read("Economy.json", HouseRulesJson.Default.EconomyRules),
        Read("Shop.json", HouseRulesJson.Default.ShopRules),
        Read("MiniGames.json", HouseRulesJson.Default.IReadOnlyListMiniGameRules),
        Read("Competitions.json", HouseRulesJson.Default.CompetitionsRules),
        Read("Rivals.json", HouseRulesJson.Default.RivalsRules),
        Read("Achievements.json", HouseRulesJson.Default.IReadOnlyListAchievement),
        new(Read("Texts.json", HouseRulesJson.Default.IReadOnlyDictionaryStringIReadOnlyDictionaryStringString)));

    private static T Read<T>(string name, JsonTypeInfo<T> type)
    {
        using var file = File.OpenRead(Path.Combine(AppContext.BaseDirectory, "assets", "Brindle", "Server", name));
        // Null comes only from a file that holds the JSON literal null; one without any content
        // already fails in Deserialize with a JsonException.
        return JsonSerializer.Deserialize(file, type) ?? throw new InvalidDataException($"{name} is empty");
    }
}
