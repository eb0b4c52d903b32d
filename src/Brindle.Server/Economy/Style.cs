using System.Text.Json.Serialization;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;

namespace Kestrova.Brindle.Server.Economy;

/// <summary>A look of the app or of the tiles, which one buys once.</summary>
/// <param name="Id">The game's own name for the look.</param>
/// <param name="Chips">Its price; everybody has a free one from the start.</param>
public sealed record Style(string Id, string Name, int Chips)
{
    /// <summary>The game marks a look as precious from the sixth grade on.</summary>
    private const int ChipsPerGrade = 400;

    [JsonIgnore]
    public bool IsOfTiles { get; init; }

    public bool IsFree => Chips == 0;

    public string ItemId => $"{(IsOfTiles ? "tiles" : "app")}-{Id}";

    public CatalogItemData Item => new()
    {
        Id = ItemId,
        Name = Name,
        Image = Id,
        ItemType = "style",
        ItemClass = IsOfTiles ? "style-brindle" : "style-application",
        Power = Chips / ChipsPerGrade,
    };

    public ShopItemData Offer => new()
    {
        Id = $"shop-{ItemId}",
        Name = Name,
        Image = Id,
        Group = IsOfTiles ? "brindle-styles" : "application-styles",
        Prices = IsFree ? [] : [new() { Amount = Chips, CurrencyId = CurrencyId.Chips }],
        Content = [new() { ContentType = ContentObjectType.Inventory, Amount = 1, CatalogItem = Item }],
    };
}
