using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The jackpot: a token falls into one of seven slots. The server draws the prize, and the token falls where it belongs.</summary>
public interface IJackpotGameModel
{
    IProperty<OperationState> InitializationState();

    bool IsEnoughBalanceToPlay();

    IProperty<MiniGame> JackpotGame();

    /// <summary>One for each slot, mirrored about the jackpot in the middle.</summary>
    IProperty<List<MiniGamePrize>> Prizes();

    IProperty<MiniGamePrize?> JackpotPrize();

    IProperty<OperationState> GameState();

    /// <summary>Empty until the token has landed.</summary>
    IProperty<JackpotGameResult> GameResult();

    IProperty<CurrencyAmount> PlayPrice();

    /// <summary>Whether the game can be played; fails when the server could not be asked.</summary>
    Task<bool> Initialize(LoadingMode loadingMode);

    /// <summary>Pays for a drop and learns what it wins. Tried again after a failure, it is the same drop, paid once.</summary>
    Task<MiniGamePlayResult> Play();

    /// <summary>A slot that holds what was won; none where no slot does.</summary>
    int? FindSlot(MiniGamePlayResult won);

    /// <summary>The token has landed in that slot.</summary>
    JackpotGameResult PickPrize(int index);
}
