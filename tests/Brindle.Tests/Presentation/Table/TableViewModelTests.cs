/*
 * Checks the mappers that turn the state of a LocalGameModel, a chat message or an avatar name
 * into what the player sees. xUnit creates the class anew for each test case, so _model starts
 * fresh and a test sets only the state it needs. Board and States map the model again at each
 * call, which lets a test change the model and ask once more.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Tests.Presentation.Table;

/// <summary>How tiles, rounds and messages look to the player.</summary>
public sealed class TableViewModelTests
{
    private readonly LocalGameModel _model = new();

    [Fact]
    public void Places_on_the_board_answer_the_tile_that_is_picked_up()
    {
        // The tile 2-5 is connected to 2-2 and 5-5 only. The board's 2-4 also has a 2 but is no
        // connection, so its None below shows that the connections decide and not the numbers.
        var dice = Fitting(2, 5, new Dice(2, 2), new Dice(5, 5));
        _model.SetBoardDices([new BoardDice(2, 2), new BoardDice(5, 5), new BoardDice(2, 4)]);
        Assert.All(Board(), static place => Assert.Equal((false, BoardDiceSelectionState.None), (place.IsConnectable, place.SelectionState)));

        _model.SetPlayerActiveHandDice(dice);
        Assert.Equal([BoardDiceSelectionState.Question, BoardDiceSelectionState.Question, BoardDiceSelectionState.None], States());

        _model.SetPlayerBoardConnectionDice(new BoardDice(5, 5));
        // Choosing 5-5 turns the other possible place from Question to Rejected, while the place
        // that never fitted stays at None.
        Assert.Equal([BoardDiceSelectionState.Rejected, BoardDiceSelectionState.Selected, BoardDiceSelectionState.None], States());
    }

    [Theory]
    [InlineData(15, 15)]
    [InlineData(14, 0)]
    public void A_place_foretells_only_points_that_count(int openEnds, int points)
    {
        var dice = new PlayerDice("me", 2, 5) { CanBePlaced = true };
        // Points count in fives: open ends of 15 foretell 15 points, while 14 is no multiple of
        // five and foretells 0.
        dice.Connections.Add(new(new Dice(5, 5), openEnds));
        _model.SetBoardDices([new BoardDice(5, 5)]);

        _model.SetPlayerActiveHandDice(dice);

        Assert.Equal(points, Assert.Single(Board()).Score);
    }

    [Theory]
    [InlineData(true, false, false)]
    [InlineData(false, false, true)]
    [InlineData(false, true, false)] // the first tile of the game is not free to choose
    public void Tiles_that_fit_nowhere_can_be_tried_only_by_who_is_not_shown_what_fits(bool showsMatching, bool isFirstMove, bool canTry)
    {
        _model.SetPlayersId("me", "you");
        _model.SetShowingMatchingTiles(showsMatching);
        foreach (var owner in (string[])["me", "you"])
        {
            // Both hands are active and hold the same tile, so the owner is the only difference
            // between them.
            var hand = new PlayerHand(owner) { IsActiveHand = true, IsFirstMove = isFirstMove };
            // The tile is given no connections and is not marked as placeable, so it fits nowhere.
            hand.AddDice(new(1, 2));
            _model.SetPlayerHand(owner, hand);
        }

        var mine = PlayerHandViewModelMapper.Default.Map(_model, "me", resultHand: false).PlayerDices[0];
        var other = PlayerHandViewModelMapper.Default.Map(_model, "you", resultHand: false).PlayerDices[0];

        // The player's own tile is either interactable or locked, never both or neither. The other
        // player's tile is neither, and it stays hidden because this is not a result hand.
        Assert.Equal((canTry, !canTry, true), (mine.IsInteractable, mine.IsLocked, mine.IsVisible));
        Assert.Equal((false, false, false), (other.IsInteractable, other.IsLocked, other.IsVisible));
    }

    [Fact]
    public void An_emptied_place_in_the_boneyard_is_never_selected()
    {
        // Dice.None keeps the place of a tile that was taken, so the remaining tile stays second
        // in the list.
        _model.SetBoneyardDices([Dice.None, new Dice(1, 2)], boneyardAvailable: true);
        _model.SetPlayerActiveBoneyardDice(new Dice(1, 2));
        _model.SetPlayerBoneyardDiceConfirmed(true);

        var places = BoneyardViewModelMapper.Default.Map(_model).BoneyardDices;

        Assert.Equal([(true, DiceSelectionState.None), (false, DiceSelectionState.Confirmed)], places.Select(static place => (place.IsEmpty, place.SelectionState)));
    }

    [Theory]
    [InlineData("https://place/face.png", "https://place/face.png")]
    [InlineData("HTTPS://place/face.png", "Avatars/HTTPS://place/face.png")]
    [InlineData("Fox", "Avatars/Fox")]
    [InlineData(null, "Avatars/")]
    public void Pictures_come_from_the_web_or_with_the_game(string? avatar, string picture) =>
        Assert.Equal(picture, AvatarImagePathMapper.Default.Map(avatar));

    [Fact]
    public void A_message_from_nobody_is_shown_as_it_came()
    {
        var chat = new ChatModel();
        var typed = new ChatMessage("x", false, ChatMessageType.Custom, default, "Hello");

        var shown = ChatMessageViewModelMapper.Default.Map(typed, null, chat);
        // An unknown emoji keeps its payload as the message and leaves the emoji itself empty, yet
        // still counts as an emoji message. An unknown phrase, mapped next, gives an empty text
        // instead.
        var emoji = ChatMessageViewModelMapper.Default.Map(typed with { MessageType = ChatMessageType.Emoji, Payload = "unknown" }, null, chat);
        var phrase = ChatMessageViewModelMapper.Default.Map(typed with { MessageType = ChatMessageType.Localized, Payload = "unknown" }, null, chat);

        Assert.Equal(("Hello", "", false, ""), (shown.Message, shown.Emoji, shown.IsEmojiMessage, shown.SenderName));
        Assert.Equal(("unknown", "", true), (emoji.Message, emoji.Emoji, emoji.IsEmojiMessage));
        Assert.Equal("", phrase.Message);
    }

    /// <summary>
    /// Makes a placeable tile with one connection to each target. The open ends are 5 for each,
    /// which matters only to tests that look at the score.
    /// </summary>
    private static PlayerDice Fitting(int sideA, int sideB, params Dice[] targets)
    {
        var dice = new PlayerDice("me", sideA, sideB) { CanBePlaced = true };
        dice.Connections.AddRange(targets.Select(static target => new DiceConnection(target, 5)));
        return dice;
    }

    private List<BoardDiceViewModel> Board() => BoardDiceViewModelMapper.Default.Map(_model);

    private IEnumerable<BoardDiceSelectionState> States() => Board().Select(static place => place.SelectionState);
}
