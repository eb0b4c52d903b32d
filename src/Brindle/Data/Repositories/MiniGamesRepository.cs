using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class MiniGamesRepository : IMiniGamesRepository
{
    public Task<List<MiniGame>> GetMiniGames(LoadingMode loadingMode) => throw new NotImplementedException();

    public Task<MiniGame?> GetMiniGame(LoadingMode loadingMode, MiniGameId miniGame) => throw new NotImplementedException();

    public Task<MiniGamePlayResult> PlayMiniGame(MiniGameId miniGame, CurrencyId paymentCurrency, long paymentAmount, string? prizeId, string? playId = null) => throw new NotImplementedException();
}
