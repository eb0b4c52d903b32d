namespace Kestrova.Common.Domain.Entities;

/// <summary>Something on sale. What it gives and what it costs are filled in by whoever reads it.</summary>
public sealed class ShopItem(string id, string name, string description, ShopItemGroup group, string src, int sale, bool isOneTimeOffer)
{
    public string Id { get; } = id;

    public string Name { get; } = name;

    public string Description { get; } = description;

    public ShopItemGroup Group { get; } = group;

    public string Src { get; } = src;

    public int Sale { get; } = sale;

    public bool IsOneTimeOffer { get; } = isOneTimeOffer;

    public List<ContentItem> Content { get; } = [];

    public List<ItemPayment> Payments { get; } = [];

    public bool IsFree => Payments.Count == 0;

    public bool HasContent => Content.Count > 0;

    public bool HasCatalogItems => Content.Exists(static item => item.HasCatalogItem);
}
