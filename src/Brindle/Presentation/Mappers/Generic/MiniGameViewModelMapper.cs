/*
 * Prepares a mini game for display, converting its payments and prizes through their own mappers
 * in the order given. When HasPayment or HasPrizes is false, that list is empty and its source is
 * not read.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class MiniGameViewModelMapper(IPaymentViewModelMapper paymentMapper, IPrizeViewStateMapper prizeMapper) : IMiniGameViewModelMapper
{
    public static IMiniGameViewModelMapper Default { get; } = new MiniGameViewModelMapper(PaymentViewModelMapper.Default, PrizeViewStateMapper.Default);

    public MiniGameViewModel Map(MiniGame game) => new()
    {
        Id = game.Id,
        AvailableAt = game.AvailableAt,
        Payments = game.HasPayment ? game.Payments.ConvertAll(paymentMapper.Map) : [],
        Prizes = game.HasPrizes ? game.Prizes.ConvertAll(prizeMapper.Map) : [],
    };
}
