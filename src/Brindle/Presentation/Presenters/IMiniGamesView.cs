using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>A screen with the cards of the small games. A card without a game is not offered.</summary>
public interface IMiniGamesView : IView
{
    void SetJackpotGameState(MiniGameViewModel? jackpotGame);

    void SetFreeChipsState(MiniGameViewModel? freeChips);

    void SetAdGameState(MiniGameViewModel? adGame);

    void SetFetchingFreeChips(bool fetching);

    void SetContentState(ContentState contentState);

    void ShowGetFreeChipsError(MessageBoxDialogViewModel messageBoxInfo);

    void OpenJackpotGame();

    void OpenAdMiniGame();
}
