using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Games;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;

namespace Kestrova.Brindle.Server.Economy;

/// <summary>The things that players own.</summary>
internal static class Belongings
{
    /// <summary>What the player bought or was given, then what he earned by playing.</summary>
    public static GetUserInventoryResponse Get(Call call, GetUserDataForm form)
    {
        var player = Players.GetNamed(call, form.PlayerId).Id;
        var owned = call.Tables.All(
            row => (Id: row.GetString("item")!, Amount: row.GetInt("amount")),
            "SELECT item, amount FROM belongings WHERE player = ?",
            player);
        var things = owned.Where(thing => call.Rules.Shop.Items.ContainsKey(thing.Id)).Select(thing => Describe(call, thing.Id, thing.Amount));
        return new() { Result = new() { Inventory = [.. things, .. Achievements.Get(call, player)] } };
    }

    public static bool Has(Call call, string item) =>
        call.Tables.Number("SELECT amount AS value FROM belongings WHERE player = ? AND item = ?", call.Player, item) > 0;

    /// <summary>Gives a thing of which one is enough.</summary>
    public static void Add(Call call, string player, string item) =>
        call.Tables.Change("INSERT OR IGNORE INTO belongings (player, item, amount) VALUES (?, ?, 1)", player, item);

    private static UserInventoryItemData Describe(Call call, string id, int amount)
    {
        var item = call.Rules.Shop.Items[id];
        return new()
        {
            Id = item.Id,
            Name = item.Name,
            Description = item.Description,
            Image = item.Image,
            ItemType = item.ItemType,
            ItemClass = item.ItemClass,
            Power = item.Power,
            Content = item.Content,
            Amount = amount,
        };
    }
}
