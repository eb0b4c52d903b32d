using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Navigation;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Navigation;

/// <summary>Leads through the tile game. Whoever asks for a dialog gets it once it has arrived, or none when it never comes.</summary>
public interface IBrindleNavigator : IApplicationNavigator
{
    /// <summary>How many screens lie behind the present one.</summary>
    int GetHistoryLength();

    /// <summary>Shows the table.</summary>
    Task<SceneController?> OpenGame();

    Task<SceneController?> OpenRoundResultDialog(SceneController instigator, RoundResultViewModel roundResult);

    Task<SceneController?> OpenAdBreakDialog(SceneController instigator, string placement);

    /// <summary>Looks for somebody to play with.</summary>
    void OpenMatchmaking(BrindleGameViewModel brindleGame);

    /// <summary>Enters a private room, or makes one where no id is given.</summary>
    Task<SceneController?> OpenLobby(string inviteRoomId);

    Task<SceneController?> OpenLobbySettingsDialog(SceneController instigator, LobbySettingsDialogViewModel lobbySettingsDialogInfo);

    /// <summary>Explains a screen.</summary>
    Task<SceneController?> OpenInfoDialg(string info);

    /// <summary>Tells which game this is, and who made it.</summary>
    Task<SceneController?> OpenAboutDialog();

    /// <summary>Shows the testers' switches.</summary>
    Task<SceneController?> OpenInternalSettingsDialog();

    Task<SceneController?> OpenMainMenu(MainMenuPage page, bool withStartNewGameOption);

    void OpenGameResult(GameResultViewModel gameResult);

    Task<SceneController?> OpenGameResultsDialog(GameResultViewModel gameResult);

    /// <summary>The previous screen, or the main menu where there is none.</summary>
    void GoBackOrDefault();

    Task<SceneController?> OpenSettingsDialog(SceneController instigator, SettingsDialogViewModel openSettingsDialog);

    /// <param name="me">Whether it is the card of this device's player, or that of the other one at the table.</param>
    Task<SceneController?> OpenPlayerCardDialog(bool me);

    /// <summary>Shows a new player the name and picture that he was given.</summary>
    Task<SceneController?> OpenWhoAreYouDialog();

    /// <summary>Shows who a player is.</summary>
    Task<SceneController?> OpenPlayerProfileDialog(string playerId);

    /// <summary>Lets the player choose his name, picture and country.</summary>
    void OpenProfileEditor();

    /// <summary>Tells what has happened while the player was away.</summary>
    Task<SceneController?> OpenInboxDialog();

    Task<SceneController?> OpenAchievementDialog(AchievementViewModel achievement);

    /// <summary>Lets a token fall through its pegs.</summary>
    void OpenJackpot();

    /// <summary>Offers three cards to pick from.</summary>
    Task<SceneController?> OpenAdMiniGameDialog();

    /// <summary>Shows what can be played beside the table, and when.</summary>
    Task<SceneController?> OpenMiniGamesDialog(SceneController instigator);

    /// <summary>Offers more chips to a player who has too few for what he wants.</summary>
    Task<SceneController?> OpenShopDialog(ShopDialogViewModel shopDialogInfo);

    Task<SceneController?> OpenNotEnoughBalanceDialog(SceneController instigator);

    /// <summary>Asks whether a style is worth its price.</summary>
    Task<SceneController?> OpenPuchaseConfirmationDialog(SceneController instigator, InventoryPage inventoryPage, InventoryShopItemViewModel inventory);

    /// <summary>Lets the player spin for a multiple of the score of the game that he is about to start. There is no way back to it.</summary>
    Task<SceneController?> OpenGameScoreMultiplierScene(BrindleGameViewModel brindleGame);

    /// <summary>Asks for a rating, and leads on to the store.</summary>
    Task<SceneController?> OpenRateApp();

    Task<SceneController?> OpenRateAppDialog(SceneController instigator);

    Task<SceneController?> OpenMessageBoxDialog(SceneController instigator, MessageBoxDialogViewModel messageBox);

    Task<SceneController?> OpenChoicesDialog(SceneController instigator, ChoicesDialogViewModel choicesRequest);
}
