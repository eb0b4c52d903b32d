/*
 * Names the kinds of event that GameEvent's factories stamp on what they build.
 */
namespace Kestrova.Common.Domain.Entities.Game;

public enum GameEventId
{
    None = 0,
    CreateGame = 1,
    GameStart = 2,
    GameOver = 3,
    RoundStart = 4,
    RoundOver = 5,
    PlayerAction = 6,
}
