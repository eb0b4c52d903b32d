/*
 * Checks the choices a LocalGameModel keeps for the table: the active tile, the place it joins,
 * the boneyard, the hands, the banner and the scoring hints. Each test works on the model that the
 * constructor has prepared with the players "me" and "other" and a board of 1-3 and 3-5. Four
 * subscriptions write one word per announcement into _news, so a test compares both the properties
 * and the exact order and number of announcements. xUnit builds a new instance for each test, so
 * neither the model nor the log carries over.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;

namespace Kestrova.Common.Tests.Domain;

public sealed class LocalGameTests
{
    private readonly LocalGameModel _table = new();
    private readonly List<string> _news = [];

    /// <summary>
    /// The ids and the board are set before anything subscribes, so the preparation leaves no entry
    /// in _news.
    /// </summary>
    public LocalGameTests()
    {
        _table.SetPlayersId("me", "other");
        _table.SetBoardDices([new(1, 3), new(3, 5)]);
        _table.OnBoardDicesChanged.Subscribe(() => _news.Add("board"));
        _table.OnPlayerHandChanged.Subscribe(hand => _news.Add(hand.IsMainPlayerHand ? "hand" : "other's hand"));
        _table.OnBoneyardChanged.Subscribe(() => _news.Add("boneyard"));
        _table.OnBannerVisibilityChanged.Subscribe(() => _news.Add("banner"));
    }

    [Fact]
    public void A_tile_with_one_place_needs_no_question()
    {
        var dice = Playable(1, 6, new Dice(1, 3));

        _table.SetPlayerActiveHandDice(dice);
        // The same tile again must stay silent: the log below holds one "board" and one "hand",
        // not two of each.
        _table.SetPlayerActiveHandDice(dice);

        Assert.Equal(["board", "hand"], _news);
        Assert.True(_table.IsPlayerActiveDiceConfirmed);
        // The target given to Playable is a separate 1-3, yet the model must hand out the very
        // object that lies on its board.
        Assert.Same(_table.BoardDices[0], _table.PlayerBoardConnectionDice);
    }

    [Fact]
    public void A_tile_that_opens_the_board_joins_nothing()
    {
        _table.ClearBoardDices();

        _table.SetPlayerActiveHandDice(Playable(6, 6));

        Assert.True(_table.IsPlayerActiveDiceConfirmed);
        Assert.True(_table.PlayerBoardConnectionDice.IsNone);
    }

    [Fact]
    public void A_tile_with_two_places_waits_for_one_of_them()
    {
        // Without an active tile there is nothing to place, so the choice is ignored and not
        // announced.
        _table.SetPlayerBoardConnectionDice(_table.BoardDices[1]);
        Assert.Empty(_news);

        _table.SetPlayerActiveHandDice(Playable(1, 5, new Dice(1, 3), new Dice(3, 5)));
        Assert.False(_table.IsPlayerActiveDiceConfirmed);

        _table.SetPlayerBoardConnectionDice(_table.BoardDices[1]);
        Assert.True(_table.IsPlayerActiveDiceConfirmed);

        // No 0-0 lies on the board, so this choice takes the earlier one back instead of replacing
        // it.
        _table.SetPlayerBoardConnectionDice(new(0, 0));
        Assert.False(_table.IsPlayerActiveDiceConfirmed);
        Assert.True(_table.PlayerBoardConnectionDice.IsNone);

        _news.Clear();
        _table.SetPlayerBoardConnectionDice(BoardDice.None);
        Assert.Empty(_news);
    }

    [Fact]
    public void A_place_that_is_gone_is_no_longer_chosen()
    {
        _table.SetPlayerActiveHandDice(Playable(1, 6, new Dice(1, 3)));
        _news.Clear();

        // New objects with the same values: the chosen 1-3 is found again by value, so nothing is
        // announced.
        _table.SetBoardDices([new(1, 3), new(3, 5)]);
        Assert.Empty(_news);

        _table.SetBoardDices([new(3, 5)]);
        Assert.Equal(["board"], _news);
        Assert.True(_table.PlayerBoardConnectionDice.IsNone);
    }

    [Fact]
    public void A_boneyard_that_closes_takes_its_tile_back()
    {
        _table.SetBoneyardDices([Dice.None, new(0, 1)], true);
        _table.SetPlayerActiveBoneyardDice(_table.BoneyardDices[1]);
        _news.Clear();

        // Closing drops the chosen tile and is announced once; the second, equal call changes
        // nothing and stays silent.
        _table.SetBoneyardDices([Dice.None, new(0, 1)], false);
        _table.SetBoneyardDices([Dice.None, new(0, 1)], false);

        Assert.Equal(["boneyard"], _news);
        Assert.True(_table.PlayerActiveBoneyardDice.IsNone);
        // Of the two entries only 0-1 counts; Dice.None is an empty place.
        Assert.Equal(1, _table.BoneyardDicesCount);
    }

    [Fact]
    public void Whatever_covers_the_table_holds_it_and_hides_the_banner()
    {
        // The wish for a banner is remembered but has no effect until the game scene is open, as
        // the lines after it show.
        _table.SetBannerVisible(true);
        Assert.Empty(_news);

        _table.IsGameSceneOpen = true;
        Assert.True(_table.IsClientReady && _table.IsBannerVisible);

        foreach (var cover in (Action<bool>[])
        [
            isOpen => _table.IsQuitDialogOpen = isOpen,
            isOpen => _table.IsSettingsDialogOpen = isOpen,
            isOpen => _table.IsRoundResultDialogOpen = isOpen,
            isOpen => _table.IsAdBreakDialogOpen = isOpen,
        ])
        {
            cover(true);
            Assert.False(_table.IsClientReady || _table.IsBannerVisible);
            cover(false);
        }

        Assert.True(_table.IsClientReady);
    }

    [Fact]
    public void Hands_are_known_by_their_owners_and_stay_empty_once_cleared()
    {
        Assert.True(_table.MainPlayerHand.IsNone);

        _table.SetPlayersHand([new("me"), new("other")]);
        Assert.Equal("me", _table.MainPlayerHand.OwnerId);
        _table.ClearPlayersHand();

        Assert.Equal(["hand", "other's hand", "hand", "other's hand"], _news);
        Assert.True(_table.OpponentPlayerHand.IsNone);
    }

    [Fact]
    public void Scores_are_hinted_at_only_where_tiles_score()
    {
        // The wish is set before the game is, and it outlasts Draw: it shows as soon as the game
        // becomes AllFives.
        _table.SetShowingScoringHints(true);
        _table.SetGame(GameId.Draw);
        Assert.False(_table.IsShowingScoringHints);

        _table.SetGame(GameId.AllFives);
        Assert.True(_table.IsShowingScoringHints);
    }

    /// <summary>
    /// Builds a tile of "me" that may be placed, with one connection per target. Without targets
    /// the list of connections stays empty, as for the first tile on a board.
    /// </summary>
    private static PlayerDice Playable(int sideA, int sideB, params Dice[] targets)
    {
        var dice = new PlayerDice("me", sideA, sideB) { CanBePlaced = true };
        dice.Connections.AddRange(targets.Select(static target => new DiceConnection(target, 0)));
        return dice;
    }
}
