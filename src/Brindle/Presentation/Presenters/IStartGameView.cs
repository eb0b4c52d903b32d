using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>Where a player can ask for a game.</summary>
public interface IStartGameView : IView
{
    /// <summary>Asks whether to play for nothing.</summary>
    void OpenOfflineGameConfirmationDialog(MessageBoxDialogViewModel messageBox);

    void OpenGameMatchmaking(BrindleGameViewModel brindleGame);
}
