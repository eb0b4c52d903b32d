/*
 * Takes a response with a Result as success and one without as ServerError, with no currency and
 * amount 0. Extra is read only on success.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Responses;

namespace Kestrova.Common.Data.Mappers;

public static class MiniGamePlayResultMapper
{
    public static MiniGamePlayResult Map(PlayMiniGameResponse response) => response.Result is { } won
        ? new(OperationResult.Success, CurrencyIdMapper.Map(won.CurrencyId), won.Amount)
        {
            Extra = response.Extra is { } extra ? new(CurrencyIdMapper.Map(extra.CurrencyId), extra.Amount) : null,
        }
        : new(OperationResult.ServerError, CurrencyId.None, 0);
}
