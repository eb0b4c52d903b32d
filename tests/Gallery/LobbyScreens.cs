/*
 * Opens the lobby page, a lobby, its settings dialog and the matchmaking, with Mira as the player
 * and Jonas as the opponent. OpenLobby silences the presenter and lets the caller change a
 * ready-made lobby, so each lobby screen names only what differs. Settings builds on Chat and
 * Found on Searching, since they need the scene those leave open. Lost keeps the presenter
 * attached, because there the message box has to come from the game itself.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Tests.Presentation;

namespace Kestrova.Gallery;

/// <summary>The screens on which players meet. Nobody else is there, so they are told who came.</summary>
internal static class LobbyScreens
{
    /// <summary>
    /// Built anew at each read, so the mappers run when a screen asks for the player and not when
    /// the class is first used.
    /// </summary>
    private static BrindlePlayerViewModel Mira => Player("Mira", "fox", "it", isMe: true);

    private static BrindlePlayerViewModel Jonas => Player("Jonas", "owl", "de", isMe: false);

    public static void Page(RunningBrindle game)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Lobby, withStartNewGameOption: false);
        game.Host.Run(1);
    }

    public static void Invite(RunningBrindle game) => OpenLobby(game, static lobby => lobby with { IsMaster = true });

    public static void Chat(RunningBrindle game) => OpenLobby(game, static lobby => lobby with { IsMaster = true, HasOpponentPlayer = true });

    public static void Guest(RunningBrindle game) => OpenLobby(game, static lobby => lobby with { HasOpponentPlayer = true });

    /// <summary>
    /// Differs from Offline only in the room to reconnect to, so that id alone accounts for any
    /// difference between the two pictures.
    /// </summary>
    public static void Ended(RunningBrindle game) => OpenLobby(game, static lobby => lobby with { State = LobbyState.Ended, ReconnectRoomId = "K7QM4XPD" });

    /// <summary>No server is there to open a table.</summary>
    public static void Offline(RunningBrindle game) => OpenLobby(game, static lobby => lobby with { State = LobbyState.Ended });

    public static void Settings(RunningBrindle game)
    {
        // The dialog is opened for a lobby scene, so a lobby must be open first.
        Chat(game);
        BrindleNavigator.Instance.OpenLobbySettingsDialog(game.Scene<LobbyScene>(), new(BrindleGameId.Draw, 200));
        game.UntilOpen(LobbySettingsDialogScene.Endpoint);
    }

    public static void Searching(RunningBrindle game)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenMatchmaking(AllFives());
        game.UntilOpen(MatchmakingScene.Endpoint);
        var scene = game.Scene<MatchmakingScene>();
        // The presenter is detached and ended before the setters, so that the search doesn't
        // replace the players shown below.
        scene.Presenter.DetachView();
        scene.Presenter.End();
        scene.SetMainPlayerProfile(Mira);
        scene.SetOpponentPlayerLoaderVisible(true);
    }

    public static void Found(RunningBrindle game)
    {
        Searching(game);
        // Searching left the loader on, so it is hidden before Jonas takes its place.
        game.Scene<MatchmakingScene>().SetOpponentPlayerLoaderVisible(false);
        game.Scene<MatchmakingScene>().SetOpponentPlayerProfile(Jonas);
    }

    /// <summary>Somebody wants to meet people, and no server answers.</summary>
    public static void Lost(RunningBrindle game)
    {
        game.UntilHome();
        // The mode must be set before matchmaking opens, so that the search starts online and ends
        // in the message box awaited below.
        new BrindleSettingsRepository().OnlineGameMode().Set(new(OnlineGameMode.Online, isDefaultValue: false));
        BrindleNavigator.Instance.OpenMatchmaking(AllFives());
        game.UntilOpen(MessageBoxDialogScene.Endpoint);
    }

    /// <summary>
    /// The function gets the prepared lobby and returns the one to show. It runs after the
    /// presenter is gone, so its result stays on the scene.
    /// </summary>
    private static void OpenLobby(RunningBrindle game, Func<LobbyViewModel, LobbyViewModel> with)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenLobby("");
        game.UntilOpen(LobbyScene.Endpoint);
        var scene = game.Scene<LobbyScene>();
        scene.Presenter.DetachView();
        scene.Presenter.End();
        scene.SetMainPlayerProfile(Mira);
        // Jonas is set for every lobby, even for Invite, which doesn't set HasOpponentPlayer.
        scene.SetOpponentPlayerProfile(Jonas);
        // The caller's changes come last and win over these values: Ended turns State from Ready
        // to Ended but keeps the room code, the game and the 250 points.
        scene.SetLobby(with(LobbyViewModel.Empty with { State = LobbyState.Ready, RoomCode = "K7QM 4XPD", ActiveGame = AllFives(), WinGameScore = 250 }));
        scene.SetChatMessages(
        [
            Message(isMe: false, "Hello!"),
            Message(isMe: true, "Hi Jonas, how are you?"),
            Message(isMe: false, "Fine, thank you. I have practised for a whole week, so take care of your doubles this time."),
            Message(isMe: true, "We will see :)"),
        ]);
    }

    /// <summary>
    /// The lookup may give null for an unknown id; this one is taken to be in the model.
    /// </summary>
    private static BrindleGameViewModel AllFives() => BrindleGameViewModelMapper.Default.Map(new BrindleGamesModel().GetBrindleGame(BrindleGameId.AllFives)!);

    /// <summary>
    /// The sender's name follows from isMe, so it must match the names of the two players above.
    /// </summary>
    private static ChatMessageViewModel Message(bool isMe, string text) => new(isMe, "", isMe ? "Mira" : "Jonas", "", text, "", false);

    /// <summary>
    /// Avatar and country come as short keys, such as fox and it, which the mappers turn into image
    /// paths. Both players get the same two styles, are online and are no bots.
    /// </summary>
    private static BrindlePlayerViewModel Player(string name, string avatar, string country, bool isMe) => new(
        name,
        name,
        AvatarImagePathMapper.Default.Map(avatar),
        CountryImagePathMapper.Default.Map(country),
        DateTime.MinValue,
        "",
        "ClassicWhite",
        "DefaultGreen",
        isMe,
        "",
        "",
        IsBot: false,
        IsOnline: true);
}
