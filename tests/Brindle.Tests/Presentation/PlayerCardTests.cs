/*
 * Tests the card that tells about a player at the table. Three tests drive the presenter through
 * the Card helper, which feeds it from spies and from properties that a test can set: a new
 * Opponent makes it load statistics, a new Muted changes the switch. The other three start a Block
 * game, tap the players' panels and check that the card gets along with the scenes around it,
 * whether the game goes on, is left or ends.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IPlayerCardDialogContract;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>What a tap on a player at the table tells.</summary>
public sealed class PlayerCardTests
{
    /// <summary>
    /// Shared by the tests and left as it is; a different player is made from it using a with
    /// expression, which copies.
    /// </summary>
    private static readonly BrindlePlayer s_mira = Player("mira");

    [Fact]
    public void The_card_is_filled_from_the_device_and_then_from_the_server_though_one_of_them_fails()
    {
        using var game = new RunningBrindle().UntilHome();
        var card = new Card(me: false);
        // Has to be set before the opponent, whose arrival starts the loading. The device fails,
        // so the figures below can only come from the server.
        card.Answer = (mode, _) => mode == LoadingMode.Local ? Task.FromException<List<GameStatistics>>(new IOException()) : Task.FromResult(Played(1234));

        card.Opponent.Set(s_mira);

        // For 1234 games Played gives 1234 - 4 = 1230 as the third figure. The time of 1, 5 and 9
        // is shown as hours and minutes, without the seconds.
        Assert.Equal(["1,234", "40", "1,230", "4", "5,000", "1 h 5 m"], card.Values);
        Assert.True(card.View.Last<bool>(nameof(IPlayerCardDialogView.SetMuteBtnVisible)));
    }

    [Fact]
    public void Nobody_gets_the_statistics_of_another()
    {
        using var game = new RunningBrindle().UntilHome();
        var card = new Card(me: false);
        // Keeps the request for mira open until the test completes it, after the opponent has
        // changed.
        var slow = new TaskCompletionSource<List<GameStatistics>>();
        card.Answer = (_, id) => id == "mira" ? slow.Task : throw new InvalidOperationException($"{id} has none");

        card.Opponent.Set(s_mira);
        // While the request is open, each row shows a dash in place of its figure.
        Assert.All(card.Values, static value => Assert.Equal("–", value));
        card.Opponent.Set(s_mira with { Id = "robin", FirebasePlayerId = "", IsBot = true });
        // The answer for mira comes when robin is already on the card. The short run lets waiting
        // continuations finish, and the late figures must not be shown.
        slow.SetResult(Played(7));
        game.Host.Run(0.1f);

        Assert.Empty(card.Values);
    }

    [Fact]
    public void The_switch_follows_what_is_muted()
    {
        using var game = new RunningBrindle().UntilHome();
        var card = new Card(me: false);
        card.Opponent.Set(s_mira);

        // The dictionary is keyed by player id, and the card has to follow it even when it changes
        // after the opponent was set.
        card.Muted.Set(new() { ["mira"] = true });
        Assert.True(card.View.Last<bool>(nameof(IPlayerCardDialogView.SetMuted)));

        // The spied model does not change Muted, so this checks only that the click hands the
        // right player's id to ToggleMute.
        card.Presenter.OnBtnMuteClick();
        Assert.Equal("mira", card.Players.Last<string>(nameof(IGamePlayersModel.ToggleMute)));
    }

    [Fact]
    public void A_hasty_tap_on_both_players_opens_one_card_and_the_game_goes_on_behind_it()
    {
        using var game = new TableGame(BrindleGameId.Block);
        game.Until(() => game.PlayableDices.Any());
        var panels = game.Find<PlayerGameView>().ToList();

        // No game time is asked for between the taps, so the second one comes before the first
        // card has settled. A single Escape must then lead back to the table, which it would not
        // if two cards lay on each other.
        game.Host.Tap(panels[0]).Tap(panels[1]);
        game.Game.UntilOpen(PlayerCardDialogScene.Endpoint);
        game.Host.Run(1).Press(Key.Escape);
        game.Game.UntilOpen(GameScene.Endpoint);

        game.Until(() => game.Game.Top == GameResultScene.Endpoint);
        Assert.Empty(game.Game.Faults);
    }

    [Fact]
    public void A_card_left_open_does_not_outlive_its_table()
    {
        using var game = new TableGame(BrindleGameId.Block);
        game.Until(() => game.PlayableDices.Any());
        game.Host.Tap(game.Find<PlayerGameView>().First());
        game.Game.UntilOpen(PlayerCardDialogScene.Endpoint);

        // The menu is opened while the card still lies over the table, so both have to go, and
        // without a fault.
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Home, withStartNewGameOption: false);
        game.Game.UntilHome();

        Assert.Empty(game.Game.Faults);
    }

    [Fact]
    public void A_game_that_ends_behind_a_card_shows_its_result()
    {
        using var game = new TableGame(BrindleGameId.Block);
        game.Until(() => game.PlayableDices.Any());
        game.Host.Tap(game.Find<PlayerGameView>().First());
        game.Game.UntilOpen(PlayerCardDialogScene.Endpoint);

        // Runs game time in steps of 60 seconds, at most 120 of them, and stops early once the
        // result is on top. Nothing is tapped meanwhile, so the game has to come to its end by
        // itself behind the card.
        for (var minutes = 0; minutes < 120 && game.Game.Top != GameResultScene.Endpoint; minutes++)
            game.Host.Run(60);

        game.Game.UntilOpen(GameResultScene.Endpoint);
        Assert.Empty(game.Game.Faults);
    }

    /// <summary>
    /// The id fills the first four places, so "mira" matches whichever of them is used for
    /// statistics or for muting.
    /// </summary>
    private static BrindlePlayer Player(string id) => new(id, id, id, id, "fox", "it", "", "", false, false, true, DateTime.UnixEpoch);

    /// <summary>
    /// The Draw entry comes first and holds only ones, so a card that took the first entry instead
    /// of the Overall one would show wrong figures.
    /// </summary>
    private static List<GameStatistics> Played(int games) =>
        [new(GameStatisticsType.Draw, 1, 1, 1, 1, 1, 1, 1, default), new(GameStatisticsType.Overall, games, games - 4, 4, 40, 30, 10, 5000, new(1, 5, 9))];

    /// <summary>
    /// A presenter with all its surroundings, ready for use once constructed. The property
    /// initializers run before the constructor's body, so the spies exist when it sets their
    /// answers.
    /// </summary>
    private sealed class Card
    {
        public Card(bool me)
        {
            // The answers must be in place before Initialize, which may already ask the models. A
            // player missing from Muted counts as not muted.
            Players.Answer = (method, arguments) => method.Name switch
            {
                nameof(IGamePlayersModel.MainPlayer) => new BehaviorProperty<BrindlePlayer>(BrindlePlayer.None),
                nameof(IGamePlayersModel.OpponentPlayer) => Opponent,
                nameof(IGamePlayersModel.MutedPlayers) => Muted,
                nameof(IGamePlayersModel.IsPlayerMuted) => Muted.Get().GetValueOrDefault((string)arguments[0]!),
                _ => null,
            };
            var statistics = Spy<IGameStatisticsModel>.Create();
            // Reads the Answer property at each call, so a test can replace it after the card was
            // constructed.
            statistics.Answer = (_, arguments) => Answer((LoadingMode)arguments[0]!, (string)arguments[1]!);
            Presenter = new(Players.Object, statistics.Object);
            Presenter.AttachView(View.Object);
            Presenter.Initialize(me);
        }

        public PlayerCardDialogPresenter Presenter { get; }

        public Spy<IPlayerCardDialogView> View { get; } = Spy<IPlayerCardDialogView>.Create();

        public Spy<IGamePlayersModel> Players { get; } = Spy<IGamePlayersModel>.Create();

        public BehaviorProperty<BrindlePlayer> Opponent { get; } = new(BrindlePlayer.None);

        public BehaviorProperty<Dictionary<string, bool>> Muted { get; } = new([]);

        public Func<LoadingMode, string, Task<List<GameStatistics>>> Answer { get; set; } = static (_, _) => Task.FromResult(new List<GameStatistics>());

        /// <summary>
        /// Looks up the last list given to the view at each use, so the same card can be checked
        /// before and after a change.
        /// </summary>
        public IEnumerable<string> Values =>
            View.Last<List<KeyValuePair<string, string>>>(nameof(IPlayerCardDialogView.SetGameStatistics))!.Select(static row => row.Value);
    }
}
