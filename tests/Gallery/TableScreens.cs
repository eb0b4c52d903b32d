/*
 * Brings a running game to a chosen moment at the table, or to a dialog or result that belongs to
 * it. Most methods call Sit for a new game of a given variant, let it go on until a condition on
 * the visible views holds, and then run a little longer or call the scene directly. Drag continues
 * from Pins and AllRounds from Result, so they depend on the state those leave behind. Result and
 * AllRounds need no played game: Ended makes up the whole outcome.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Core.Environment;

namespace Kestrova.Gallery;

/// <summary>Ways to every state of the tile game's table. The moments come out of real games, so no two pictures show the same tiles.</summary>
internal static class TableScreens
{
    /// <summary>
    /// Ties the made-up data together: Ended names winners and scores by this id, and Player
    /// derives its two opposite flags from it.
    /// </summary>
    private const string Me = "me";
    private const string Other = "other";

    public static void Start(RunningBrindle game) => Sit(game).Host.Run(1.2f);

    /// <summary>The player holds a tile that fits several ends.</summary>
    public static void Pins(RunningBrindle game)
    {
        var table = Sit(game);
        PlayerDiceView? dice = null;
        // The tile is looked for only once more than 7 tiles are on the board, and the condition
        // itself stores it. That is why dice can be used without a null check after the wait.
        table.Until(() => table.Find<BoardDiceView>().Count() > 7 && (dice = table.PlayableDices.FirstOrDefault(Fits)) is not null);
        // The press is not released here; Drag relies on that to go on with the same tile.
        game.Host.Press(dice!.Content!.Transform.WorldRect.Center).Run(0.3f);

        bool Fits(PlayerDiceView view) => view.Dice.Dice.Connections.Count > 1;
    }

    public static void Boneyard(RunningBrindle game)
    {
        var table = Sit(game, BrindleGameId.Draw);
        // The unlocked tile is tested first, so First is reached only when the boneyard has tiles
        // to show. Both parts are needed: a tile that can be taken, and a boneyard that is
        // visible.
        table.Until(() => table.Find<BoneyardDiceView>().Any(static view => !view.BoneyardDice.IsLocked) && table.Find<BoneyardView>().First().IsVisible);
        game.Host.Run(0.6f);
    }

    public static void OpponentsTurn(RunningBrindle game)
    {
        var table = Sit(game);
        // It is taken to be the opponent's turn when none of the player's tiles can be used. The
        // count keeps the wait from ending before at least 5 tiles are on the board.
        table.Until(() => table.Find<BoardDiceView>().Count() > 4 && !table.Find<PlayerDiceView>().Any(static view => view.Dice.IsInteractable));
    }

    public static void Score(RunningBrindle game)
    {
        var table = Sit(game);
        table.Until(() => table.Find<ScoreProjectileView>().Any());
    }

    public static void RoundEnd(RunningBrindle game)
    {
        var table = Sit(game, BrindleGameId.Block);
        table.Until(() => table.Find<EndRoundReasonView>().Any(static view => view.IsVisible));
        game.Host.Run(1.2f);
    }

    /// <summary>The player drags a tile to one of several ends.</summary>
    public static void Drag(RunningBrindle game)
    {
        Pins(game);
        // Pins must have run first, since the held tile is what leaves ends to connect to. First
        // throws if no board tile is connectable.
        var end = game.Scene<GameScene>().Object.GetInChildren<BoardDiceView>().First(static view => view.BoardDice.IsConnectable);
        game.Host.Move(end.Transform.WorldRect.Center).Run(0.3f);
    }

    /// <summary>The banner below the table, in one of the application's styles.</summary>
    public static void Banner(RunningBrindle game, string style)
    {
        var table = Sit(game);
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, style, notify: true);
        // Ads are switched on before the banner is asked for, and the style is applied before
        // both, so the banner appears in a table that already wears it.
        game.Ads.HasAds = true;
        table.Scene.ShowBanner("Banner_Game");
        game.Host.Run(1);
    }

    public static void Ad(RunningBrindle game)
    {
        Sit(game);
        game.Ads.HasAds = true;
        new RewardedVideoAd("").Show(new RewardedAdViewer(null));
    }

    public static void Chat(RunningBrindle game)
    {
        var scene = Sit(game).Scene;
        scene.Presenter.OnBtnOpenChatClick();
        game.Host.Until(() => scene.Object.GetInChildren<LocalizedMessageView>().Any()); // they are read meanwhile
        game.Host.Run(0.5f);
    }

    /// <summary>Over a table that has filled up.</summary>
    public static void Talk(RunningBrindle game)
    {
        var table = Sit(game);
        // Besides a board of at least 10 tiles, the player must have a playable one, so the
        // messages lie over a table on which it is the player's move.
        table.Until(() => table.Find<BoardDiceView>().Count() > 9 && table.PlayableDices.Any());
        var scene = table.Scene;
        scene.NotifySpinnerPlaced();
        scene.ShowOpponentPlayerChatMessage(new(false, Other, "Oskar", "", "Nice one!", "", IsEmojiMessage: false));
        // The long texts show how a bubble copes with more than one short phrase, on the
        // opponent's side here and on the player's below.
        scene.ShowOpponentPlayerChatMessage(new(false, Other, "Oskar", "", "I should have kept the double six for the very end, I know", "", IsEmojiMessage: false));
        scene.ShowMainPlayerChatMessage(new(true, Me, "Mira", "", "I have never seen anybody lay that many doubles in one round", "", IsEmojiMessage: false));
        scene.ShowMainPlayerChatMessage(new(true, Me, "Mira", "", "", "Brindle/Emoji/laugh", IsEmojiMessage: true));
        scene.ShowStartChattingHint();
        game.Host.Run(1.5f);
    }

    public static void FriendAway(RunningBrindle game)
    {
        var scene = Sit(game).Scene;
        game.Host.Run(4);
        // The opponent's profile is replaced by a made-up one before the absence is reported, so
        // the notice concerns the player shown.
        scene.SetOpponentPlayerProfile(BrindlePlayerViewModelMapper.Default.Map(Player(Other, "Oskar", "owl")));
        scene.NotifyOpponentPlayerAway();
    }

    /// <summary>The opponent is shown as a player whose games are counted, as no other can be met here.</summary>
    public static void PlayerCard(RunningBrindle game, bool me)
    {
        Sit(game);
        BrindleNavigator.Instance.OpenPlayerCardDialog(me);
        game.UntilOpen(PlayerCardDialogScene.Endpoint);
        // The figures agree with each other: 702 and 582 make 1284, and 4810 and 4310 make 9120.
        // Keep the sums when changing one of them.
        var statistics = new GameStatistics(GameStatisticsType.Overall, 1284, 702, 582, 9120, 4810, 4310, 248150, new(3, 14, 25, 0));
        // The dialog has to be open before its scene can be fetched. The numbers pass through two
        // mappers, first to a view model and then to the rows on the card.
        game.Scene<PlayerCardDialogScene>().SetGameStatistics(GameStatisticsRowsMapper.Default.Map(GameStatisticsViewModelMapper.Default.Map(statistics)));
    }

    /// <summary>Bots have no statistics.</summary>
    public static void BotCard(RunningBrindle game)
    {
        Sit(game);
        BrindleNavigator.Instance.OpenPlayerCardDialog(false);
        game.UntilOpen(PlayerCardDialogScene.Endpoint);
    }

    public static void Quit(RunningBrindle game)
    {
        Sit(game).Scene.OpenQuitGameDialog(new(250, IsFreeToLeave: false));
        game.UntilOpen(QuitGameDialogScene.Endpoint);
    }

    public static void RoundResult(RunningBrindle game)
    {
        var table = Sit(game);
        // Plays on until the dialog is the top scene, which can take a whole round; the next call
        // then waits for it to be open.
        table.Until(() => game.Top == RoundResultDialogScene.Endpoint);
        game.UntilOpen(RoundResultDialogScene.Endpoint);
    }

    public static void Result(RunningBrindle game, bool isWin)
    {
        game.UntilHome();
        // The result is opened straight from the home scene with data from Ended, so a win or a
        // loss can be chosen instead of waited for.
        BrindleNavigator.Instance.OpenGameResult(Ended(isWin));
        game.UntilOpen(GameResultScene.Endpoint);
    }

    public static void AllRounds(RunningBrindle game)
    {
        Result(game, isWin: true);
        game.Scene<GameResultScene>().Presenter.OnGameResultCardClick();
        game.UntilOpen(GameResultsDialogScene.Endpoint);
    }

    private static TableGame Sit(RunningBrindle game, BrindleGameId variant = BrindleGameId.AllFives) => new(game, variant);

    /// <summary>
    /// Makes up a finished game of 8 rounds, seen from the player's side, that is consistent enough
    /// for the result scene and the list of rounds.
    /// </summary>
    private static GameResultViewModel Ended(bool isWin)
    {
        List<RoundResult> rounds = [];
        // Mine and others carry the totals from one round to the next, starting at 0. Each round
        // is given the totals from before it, and they are read back from it afterwards.
        for (var (round, mine, others) = (1, 0, 0); round <= 8; round++)
        {
            // The remainder is compared with 0 before the result is compared with isWin. In a won
            // game rounds 1 and 2 go to the player and 3 to the opponent; in a lost game it is the
            // other way round.
            var won = round % 3 > 0 == isWin;
            rounds.Add(new()
            {
                Round = round,
                WinnerId = won ? Me : Other,
                WinnerScore = 15,
                PlayersRoundScore = [new(Me, 5 * (round % 4)), new(Other, 10)],
                PlayerTotalScore = [new(Me, mine), new(Other, others)],
                PlayerDicesScore = [new(Me, won ? 0 : 14), new(Other, won ? 17 : 0)],
            });
            (mine, others) = (rounds[^1].GetPlayerScore(Me), rounds[^1].GetPlayerScore(Other));
        }

        // The last round in the list supplies the final totals, so the list must not be empty
        // here.
        var state = GameState.Empty with { MaxScore = 250, RoundResults = rounds, PlayersTotalScore = [new(Me, rounds[^1].GetPlayerScore(Me)), new(Other, rounds[^1].GetPlayerScore(Other))] };
        // The final score is the game score times the multiplier: 260 times 1.5 gives 390 for a
        // win, and 145 stays 145 for a loss.
        return new(
            new()
            {
                ResultState = state,
                PlayedGame = GameId.AllFives,
                IsWin = isWin,
                GameScore = isWin ? 260 : 145,
                FinalGameScore = isWin ? 390 : 145,
                OnWinScoreMultiplier = isWin ? 1.5f : 1,
                TotalRouns = 8,
                RoundsWon = isWin ? 5 : 3,
                GameDuration = new(0, 12, 34),
            },
            Player(Me, "Mira", "fox"), Player(Other, "Oskar", "owl"), IsLobbyGame: false);
    }

    private static BrindlePlayer Player(string id, string name, string avatar) =>
        new(id, "", "", name, avatar, "it", "", "", id == Me, id != Me, true, DateTime.MinValue);
}
