using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The small games beside the table.</summary>
public interface IMiniGamesRepository
{
    Task<List<MiniGame>> GetMiniGames(LoadingMode loadingMode);

    Task<MiniGame?> GetMiniGame(LoadingMode loadingMode, MiniGameId miniGame);

    /// <summary>Fails when the server could not be asked; the prize is the server's.</summary>
    /// <param name="paymentCurrency">What the server charges, with the amount, so that the balance shown follows at once.</param>
    /// <param name="prizeId">Not heeded: the server draws.</param>
    /// <param name="playId">Names the play, so that one tried again counts once. None for a play that is tried only once.</param>
    /// <param name="hasWatchedFullAd">After an ad that can not be skipped, the card game pays no small prize.</param>
    Task<MiniGamePlayResult> PlayMiniGame(MiniGameId miniGame, CurrencyId paymentCurrency, long paymentAmount, string? prizeId, string? playId = null, bool hasWatchedFullAd = false);
}
