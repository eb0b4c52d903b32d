using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The small games beside the table.</summary>
public interface IMiniGamesModel
{
    IProperty<OperationState> LoadingState();

    IProperty<List<MiniGame>> MiniGames();

    bool IsMiniGameLoaded(MiniGameId miniGame);

    /// <summary>Fails when the server could not be asked; what was loaded before stays.</summary>
    Task LoadMiniGames(LoadingMode loadingMode);

    /// <summary>Never fails: what went wrong is a result of its own. The prize is the server's.</summary>
    /// <param name="prizeId">The prize that the player would like; the first one where it is empty.</param>
    Task<MiniGamePlayResult> Play(MiniGameId miniGame, CurrencyId paymentCurrency, string? prizeId);
}
