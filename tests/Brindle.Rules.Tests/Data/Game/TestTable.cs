/*
 * Sets up a started two-player game from short texts, so that a test can state the exact hands and
 * follow single moves. Place and Draw act for whoever is to move and leave only the events of that
 * step in Events. Playable tells which tiles the engine would accept now.
 */
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Rules.Tests.Data.Game;

/// <summary>A game with hands of the test's choice. Tiles are written as "56 00".</summary>
internal sealed class TestTable : IDisposable
{
    private readonly IDisposable _subscription;

    public TestTable(GameId variant, string ann, string ben, string boneyard = "", int winScore = 250)
    {
        Game = new BrindleGameModel(Clock);
        _subscription = Game.GetGameEventsObservable().Subscribe(Events.Add);
        Game.CreateGame(variant, 0, winScore);
        Game.StartGame(["Ann", "Ben"], Dices(boneyard), Hands(ann, ben));
        // The events of creating and starting are dropped, so a test sees only what its own moves
        // cause.
        Events.Clear();
    }

    public TestClock Clock { get; } = new();

    public BrindleGameModel Game { get; }

    public List<GameEvent> Events { get; } = [];

    /// <summary>
    /// Each tile is two digits: "56 00" gives 5-6 and 0-0, and an empty text gives no tiles.
    /// </summary>
    public static List<Dice> Dices(string text) =>
        [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static tile => new Dice(tile[0] - '0', tile[1] - '0'))];

    public static List<PlayerHand> Hands(string ann, string ben)
    {
        List<PlayerHand> hands = [new("Ann"), new("Ben")];
        hands[0].AddDices(Dices(ann));
        hands[1].AddDices(Dices(ben));
        return hands;
    }

    /// <summary>Places a tile for whoever is to move, and returns its points.</summary>
    public int Place(string tile, string? at = null)
    {
        // The list is emptied first, because the points are read from the first event that the
        // move causes.
        Events.Clear();
        Game.CompleteMove(Game.GetActivePlayerId()!, Dices(tile)[0], at is null ? Dice.None : Dices(at)[0]);
        return Events[0].InstigatorAction!.Result.MoveScore;
    }

    public void Draw(string tile)
    {
        Events.Clear();
        Game.PickBoneyardDice(Game.GetActivePlayerId()!, Dices(tile)[0]);
    }

    /// <summary>
    /// Keeps the order of the hand and writes the sides as the engine holds them.
    /// </summary>
    public string Playable(string player) =>
        string.Join(' ', Game.GetPlayerDices(player)!.Dices.Where(static dice => dice.CanBePlaced).Select(static dice => $"{dice.SideA}{dice.SideB}"));

    public void Dispose() => _subscription.Dispose();
}
