/*
 * Describes what an item costs, keeping currency and amount as they are and adding an icon path.
 * The single-coin sprite is used whatever the amount.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PaymentViewModelMapper(ICurrencyImagePathMapper currencyImagePathMapper) : IPaymentViewModelMapper
{
    public static IPaymentViewModelMapper Default { get; } = new PaymentViewModelMapper(CurrencyImagePathMapper.Default);

    public PaymentViewModel Map(ItemPayment payment) => new()
    {
        Currency = payment.Currency,
        IconPath = currencyImagePathMapper.Map(payment.Currency, many: false),
        Amount = payment.Amount,
    };
}
