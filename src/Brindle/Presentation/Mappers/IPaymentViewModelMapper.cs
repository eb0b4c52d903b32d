/*
 * Contract for turning an ItemPayment into its view model.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface IPaymentViewModelMapper
{
    PaymentViewModel Map(ItemPayment payment);
}
