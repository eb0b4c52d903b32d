/*
 * Ties an event to the GameState that goes with it, so that a receiver can read the state from the
 * event and not from a game that has moved on. The named factories go through Of, which fills the
 * common fields; only a player's move adds an action.
 */
namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>Something that happened in the game, and how the game stood right after it.</summary>
public sealed record GameEvent
{
    public static GameEvent None => new() { IsNone = true };

    public GameEventId Id { get; private init; }

    /// <summary>The player who acted, or the game itself.</summary>
    public string InstigatorId { get; private init; } = "";

    /// <summary>Only there when a player acted.</summary>
    public PlayerAction? InstigatorAction { get; private init; }

    /// <summary>
    /// Kept by reference, so changing a hand or score inside that state later would change what the
    /// event tells.
    /// </summary>
    public GameState? DataSnapshot { get; private init; }

    public bool IsNone { get; private init; }

    public static GameEvent CreateGameEvent(string instigatorId, GameState state) => Of(GameEventId.CreateGame, instigatorId, state);

    public static GameEvent StartGameEvent(string instigatorId, GameState state) => Of(GameEventId.GameStart, instigatorId, state);

    public static GameEvent StartRoundEvent(string instigatorId, GameState state) => Of(GameEventId.RoundStart, instigatorId, state);

    public static GameEvent PlayerMoveEvent(string instigatorId, GameState state, PlayerAction action) =>
        Of(GameEventId.PlayerAction, instigatorId, state) with { InstigatorAction = action };

    /// <summary>
    /// A final round gives GameOver in place of RoundOver, so whoever waits for rounds to end must
    /// handle both.
    /// </summary>
    public static GameEvent EndRoundEvent(bool gameOver, string instigatorId, GameState state) =>
        Of(gameOver ? GameEventId.GameOver : GameEventId.RoundOver, instigatorId, state);

    private static GameEvent Of(GameEventId id, string instigatorId, GameState state) =>
        new() { Id = id, InstigatorId = instigatorId, DataSnapshot = state };
}
