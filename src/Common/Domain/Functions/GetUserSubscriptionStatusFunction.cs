/*
 * Asks the purchases repository on the spot, so the returned task is already completed.
 */
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions;

/// <inheritdoc />
public sealed class GetUserSubscriptionStatusFunction(IPurchasesRepository purchasesRepository) : IGetUserSubscriptionStatusFunction
{
    public Task<bool> Execute() => Task.FromResult(purchasesRepository.HasActivePurchases());
}
