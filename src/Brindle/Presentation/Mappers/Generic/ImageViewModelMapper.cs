/*
 * Pairs a picture path with a caption for things a player can receive. Catalog items are captioned
 * with their name, while currencies and scores show a readable amount.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class ImageViewModelMapper(ICatalogItemImagePathMapper items, ICurrencyImagePathMapper currencies, IScoreIconPathMapper scores)
    : IImageViewModelMapper
{
    public static IImageViewModelMapper Default { get; } =
        new ImageViewModelMapper(CatalogItemImagePathMapper.Default, CurrencyImagePathMapper.Default, ScoreIconPathMapper.Default);

    /// <summary>
    /// Rewards come out as inventory, then scores, then currencies. A null message or a null list
    /// adds nothing, so the result may be empty but not null.
    /// </summary>
    public List<ImageViewModel> Map(InboxMessage? message) =>
    [
        .. (message?.Inventory ?? []).Select(Map),
        .. (message?.Score ?? []).Select(Map),
        .. (message?.Currencies ?? []).Select(Map),
    ];

    public ImageViewModel Map(ContentItem content)
    {
        // A catalog item takes precedence, and its amount is not shown. Without one, HasCurrency
        // decides between the single-currency sprite and the score icon.
        if (content.CatalogItem is { } item)
            return Map(item);

        var picture = content.HasCurrency ? currencies.Map(content.Currency, many: false) : scores.Map(content.Score);
        return new(picture, content.Amount.ToReadableNumber());
    }

    public ImageViewModel Map(CurrencyAmount currency) => new(currencies.Map(currency.Id, many: true), currency.Amount.ToReadableNumber());

    public ImageViewModel Map(ScoreAmount score) => new(scores.Map(score.Score), score.Amount.ToReadableNumber());

    public ImageViewModel Map(CatalogItem item) => new(items.Map(item.Source, sprite: false), item.Name);
}
