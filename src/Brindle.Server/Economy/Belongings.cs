/*
 * Keeps one row per player and item, with an amount, and builds the inventory from these rows and
 * the achievements. Prizes and purchases come in through Give, which sends items to Add and
 * currency to the wallet. Rivals own things in the same way, so the methods that give take a
 * player's id and not just the caller.
 */
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Brindle.Server.Games;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;

namespace Kestrova.Brindle.Server.Economy;

/// <summary>The things that players own.</summary>
internal static class Belongings
{
    /// <summary>What the player bought or was given, then what he earned by playing.</summary>
    public static GetUserInventoryResponse Get(Call call, GetUserDataForm form)
    {
        var player = Players.GetNamed(call, form.PlayerId);
        var owned = call.Tables.All(
            row => (Id: row.GetString("item")!, Amount: row.GetInt("amount")),
            "SELECT item, amount FROM belongings WHERE player = ?",
            player.Id);
        // Items that the rules no longer know are passed over, as Describe looks them up by key
        // and would throw. Their rows stay.
        var things = owned.Where(thing => call.Rules.Items.ContainsKey(thing.Id)).Select(thing => Describe(call, thing.Id, thing.Amount));
        return new() { Result = new() { Inventory = [.. things, .. Achievements.Get(call, player)] } };
    }

    /// <summary>
    /// Asks about the calling player only, unlike Add and Give.
    /// </summary>
    public static bool Has(Call call, string item) =>
        call.Tables.Number("SELECT amount AS value FROM belongings WHERE player = ? AND item = ?", call.Player, item) > 0;

    /// <summary>Gives one more; of most things one is enough.</summary>
    public static void Add(Call call, string player, string item) => call.Tables.Change(
        "INSERT INTO belongings (player, item, amount) VALUES (?1, ?2, 1) ON CONFLICT DO UPDATE SET amount = amount + ?3",
        player,
        item,
        call.Rules.Items.TryGetValue(item, out var known) && known.IsCumulative ? 1 : 0);

    /// <summary>Gives a part of something bought or won.</summary>
    public static void Give(Call call, string player, ContentObjectData part)
    {
        // An item goes before currency, and its part's amount is not used: one is added. A part
        // that is neither, or currency without an id, gives nothing and raises no error.
        if (part.HasCatalogItem)
            Add(call, player, part.CatalogItem.Id);
        else if (part is { ContentType: ContentObjectType.Currency, CurrencyId: { } currency })
            Wallet.Add(call, player, currency, part.Amount);
    }

    private static UserInventoryItemData Describe(Call call, string id, int amount)
    {
        // The row holds only id and amount; everything else is taken from the rules at each call.
        var item = Medals.Name(call, call.Rules.Items[id]);
        return new()
        {
            Id = item.Id,
            Name = item.Name,
            Description = item.Description,
            Image = item.Image,
            ItemType = item.ItemType,
            ItemClass = item.ItemClass,
            Power = item.Power,
            IsCumulative = item.IsCumulative,
            Content = item.Content,
            Amount = amount,
        };
    }
}
