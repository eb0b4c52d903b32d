using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>Where a player can ask for a game.</summary>
public interface IStartGameView : IView
{
    /// <summary>Shows a player with too few chips how he comes by more.</summary>
    void OpenNotEnoughBalanceDialog(ShopDialogViewModel shopDialog);

    /// <summary>Asks whether to play for nothing.</summary>
    void OpenOfflineGameConfirmationDialog(MessageBoxDialogViewModel messageBox);

    /// <summary>Offers a multiple of the score before the game.</summary>
    void OpenGameScoreMultiplier(BrindleGameViewModel brindleGame);

    void OpenGameMatchmaking(BrindleGameViewModel brindleGame);
}
