/*
 * Describes a mini game prize by id, currency and amount, with an icon path added. The icon is the
 * single sprite, so a large amount does not change the picture.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PrizeViewStateMapper(ICurrencyImagePathMapper currencyImagePathMapper) : IPrizeViewStateMapper
{
    public static IPrizeViewStateMapper Default { get; } = new PrizeViewStateMapper(CurrencyImagePathMapper.Default);

    public PrizeViewModel Map(MiniGamePrize prize) => new()
    {
        Id = prize.Id,
        Currency = prize.Currency,
        IconPath = currencyImagePathMapper.Map(prize.Currency, many: false),
        Amount = prize.Amount,
    };
}
