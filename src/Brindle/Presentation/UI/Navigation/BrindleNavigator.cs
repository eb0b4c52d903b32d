/*
 * Turns a request for a screen or dialog into a scene endpoint and, where the target needs data,
 * an OpenSceneArgs bundle. Screens mostly go through the inherited OpenScene, dialogs mostly
 * through the private OpenDialog, which builds the request for the scene manager. Callers reach
 * the navigator through Instance. Methods that return a task yield the scene's controller, or null
 * when the scene does not come, so callers must check before they use it.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core;
using Kestrova.Core.Navigation;
using Kestrova.Core.Scenes;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Presentation.UI.Navigation;

/// <summary>Knows every screen and dialog by name. Screens are remembered for the way back; dialogs are not.</summary>
public sealed class BrindleNavigator : ApplicationNavigator, IBrindleNavigator
{
    /// <summary>
    /// Takes a factory instead of a finished object, so PerGame decides when the navigator is made.
    /// The lambda can call the private constructor because it stands inside the class.
    /// </summary>
    private static readonly PerGame<BrindleNavigator> s_instance = new(static () => new());

    /// <summary>
    /// Keeps other classes from making a second navigator beside Instance.
    /// </summary>
    private BrindleNavigator()
    {
    }

    public static IBrindleNavigator Instance => s_instance.Value;

    /// <summary>
    /// The same object seen through the general interface, so both views share one history.
    /// </summary>
    public IApplicationNavigator BaseNavigator => this;

    /// <summary>
    /// The same count that GoBackOrDefault tests: zero means that there is no screen to return to.
    /// </summary>
    public int GetHistoryLength() => BackStackEntriesCount;

    public Task<SceneController?> OpenGame() => OpenScene(GameScene.Endpoint, null);

    public Task<SceneController?> OpenRoundResultDialog(SceneController instigator, RoundResultViewModel roundResult) =>
        OpenDialog(instigator, RoundResultDialogScene.Endpoint, new RoundResultDialogScene.OpenSceneArgs(roundResult));

    public Task<SceneController?> OpenAdBreakDialog(SceneController instigator, string placement) =>
        OpenDialog(instigator, AdBreakDialogScene.Endpoint, new AdBreakDialogScene.OpenSceneArgs(placement));

    /// <summary>
    /// Returns nothing, so a caller cannot learn from it whether the scene arrived; use a method
    /// with a task where that matters.
    /// </summary>
    public void OpenMatchmaking(BrindleGameViewModel brindleGame) => OpenScene(MatchmakingScene.Endpoint, new MatchmakingScene.OpenSceneArgs(brindleGame));

    /// <summary>
    /// An empty id is passed on as it is and asks for a new room.
    /// </summary>
    public Task<SceneController?> OpenLobby(string inviteRoomId) => OpenScene(LobbyScene.Endpoint, new LobbyScene.OpenSceneArgs(inviteRoomId));

    public Task<SceneController?> OpenLobbySettingsDialog(SceneController instigator, LobbySettingsDialogViewModel lobbySettingsDialogInfo) =>
        OpenDialog(instigator, LobbySettingsDialogScene.Endpoint, new LobbySettingsDialogScene.OpenSceneArgs(lobbySettingsDialogInfo));

    /// <summary>
    /// The null instigator leaves the dialog without a parent scene, so callers need no controller
    /// at hand to open it.
    /// </summary>
    public Task<SceneController?> OpenInfoDialg(string info) =>
        OpenDialog(null, InfoDialogScene.Endpoint, new InfoDialogScene.OpenSceneArgs(info));

    public Task<SceneController?> OpenAboutDialog() => OpenDialog(null, AboutDialogScene.Endpoint);

    public Task<SceneController?> OpenInternalSettingsDialog() => OpenDialog(null, InternalSettingsDialogScene.Endpoint);

    public Task<SceneController?> OpenMainMenu(MainMenuPage page, bool withStartNewGameOption) =>
        OpenScene(MainMenuScene.Endpoint, new MainMenuScene.OpenSceneArgs(page, withStartNewGameOption));

    public void OpenGameResult(GameResultViewModel gameResult) => OpenScene(GameResultScene.Endpoint, new GameResultScene.OpenSceneArgs(gameResult));

    public Task<SceneController?> OpenGameResultsDialog(GameResultViewModel gameResult) =>
        OpenDialog(null, GameResultsDialogScene.Endpoint, new GameResultsDialogScene.OpenSceneArgs(gameResult));

    /// <summary>
    /// Works on any history: with one or more entries it steps back, and with none it opens the
    /// home page, so the player is not left on a screen without a way out.
    /// </summary>
    public void GoBackOrDefault()
    {
        // The count must be tested before GoBack, as an empty history has nothing to return to.
        // The task from OpenMainMenu is dropped, so its outcome goes unseen here.
        if (BackStackEntriesCount > 0)
            GoBack();
        else
            OpenMainMenu(MainMenuPage.Home, withStartNewGameOption: false);
    }

    public Task<SceneController?> OpenSettingsDialog(SceneController instigator, SettingsDialogViewModel openSettingsDialog) =>
        OpenDialog(instigator, SettingsDialogScene.Endpoint, new SettingsDialogScene.OpenSceneArgs(openSettingsDialog));

    /// <remarks>It goes with the screen at which that player sits.</remarks>
    public Task<SceneController?> OpenPlayerCardDialog(bool me) =>
        OpenDialog(Manager.GetRootNode()?.Controller, PlayerCardDialogScene.Endpoint, new PlayerCardDialogScene.OpenSceneArgs(me));

    public Task<SceneController?> OpenWhoAreYouDialog() => OpenDialog(null, WhoAreYouDialogScene.Endpoint);

    /// <summary>
    /// An empty id stands for the player of this device, as in the profile presenter's LoadData.
    /// </summary>
    public Task<SceneController?> OpenPlayerProfileDialog(string playerId) =>
        OpenDialog(null, ProfileDialogScene.Endpoint, new ProfileDialogScene.OpenSceneArgs(playerId));

    public void OpenProfileEditor() => OpenScene(EditMyProfileScene.Endpoint, null);

    public Task<SceneController?> OpenInboxDialog() => OpenDialog(null, InboxDialogScene.Endpoint);

    public Task<SceneController?> OpenAchievementDialog(AchievementViewModel achievement) =>
        OpenDialog(null, AchievementDialogScene.Endpoint, new AchievementDialogScene.OpenSceneArgs(achievement));

    public void OpenJackpot() => OpenScene(JackpotScene.Endpoint, null);

    /// <summary>
    /// Builds its request directly because OpenDialog has no parameter for a fullscreen dialog. It
    /// sets neither a parent nor arguments.
    /// </summary>
    public Task<SceneController?> OpenAdMiniGameDialog() =>
        Manager.RequestScene(OpenSceneParams.CreateDialogParams(AdMiniGameDialogScene.Endpoint).SetFullscreenDialog(true).Create());

    public Task<SceneController?> OpenMiniGamesDialog(SceneController instigator) => OpenDialog(instigator, MiniGamesDialogScene.Endpoint);

    public Task<SceneController?> OpenShopDialog(ShopDialogViewModel shopDialogInfo) =>
        OpenDialog(null, ShopDialogScene.Endpoint, new ShopDialogScene.OpenSceneArgs(shopDialogInfo));

    public Task<SceneController?> OpenNotEnoughBalanceDialog(SceneController instigator) => OpenDialog(instigator, NotEnoughBalanceDialogScene.Endpoint);

    public Task<SceneController?> OpenPuchaseConfirmationDialog(
        SceneController instigator, InventoryPage inventoryPage, InventoryShopItemViewModel inventory) =>
        OpenDialog(instigator, PurchaseConfirmationDialogScene.Endpoint, new PurchaseConfirmationDialogScene.OpenSceneArgs(inventoryPage, inventory));

    /// <summary>
    /// Goes to the manager directly instead of through OpenScene, unlike the other full screens.
    /// Keep that difference in mind when changing it, since the interface promises that there is no
    /// way back to this scene.
    /// </summary>
    public Task<SceneController?> OpenGameScoreMultiplierScene(BrindleGameViewModel brindleGame) => Manager.RequestScene(
        OpenSceneParams.CreateParams(GameScoreMultiplierScene.Endpoint).SetSceneArgs(new GameScoreMultiplierScene.OpenSceneArgs(brindleGame)).Create());

    public Task<SceneController?> OpenRateApp() => OpenDialog(null, BrindleRateAppScene.Endpoint);

    public Task<SceneController?> OpenRateAppDialog(SceneController instigator) => OpenDialog(instigator, RateAppDialogScene.Endpoint);

    /// <summary>
    /// The only dialog here that is flagged as a message; the others keep the default of false.
    /// </summary>
    public Task<SceneController?> OpenMessageBoxDialog(SceneController instigator, MessageBoxDialogViewModel messageBox) =>
        OpenDialog(instigator, MessageBoxDialogScene.Endpoint, new MessageBoxDialogScene.OpenSceneArgs(messageBox), isMessage: true);

    public Task<SceneController?> OpenChoicesDialog(SceneController instigator, ChoicesDialogViewModel choicesRequest) =>
        OpenDialog(instigator, ChoicesDialogScene.Endpoint, new ChoicesDialogScene.OpenSceneArgs(choicesRequest));

    /// <summary>
    /// The common path for dialogs. A null instigator or null args is handed to the builder
    /// unchanged, which is how dialogs without a parent or without data are opened. A new dialog
    /// option needed by several callers belongs here as an optional parameter, so that existing
    /// calls keep their behaviour.
    /// </summary>
    private Task<SceneController?> OpenDialog(SceneController? instigator, string endpoint, Bundle? args = null, bool isMessage = false) =>
        Manager.RequestScene(OpenSceneParams.CreateDialogParams(endpoint).SetParent(instigator).SetSceneArgs(args).SetMessage(isMessage).Create());
}
