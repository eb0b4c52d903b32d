namespace Kestrova.Common.Domain.Entities;

/// <summary>One prize, or one part of a shop item. The amount is that of the score or of the currency.</summary>
public sealed class ContentItem(CatalogItem? catalogItem, ScoreType score, CurrencyId currency, int amount)
{
    public CatalogItem? CatalogItem { get; } = catalogItem;

    public ScoreType Score { get; } = score;

    public CurrencyId Currency { get; } = currency;

    public int Amount { get; } = amount;

    public bool HasScore => Score != ScoreType.None;

    public bool HasCurrency => Currency != CurrencyId.None;

    public bool HasCatalogItem => CatalogItem is not null;
}
