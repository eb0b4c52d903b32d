/*
 * Translates configured hint names into hint ids by exact match, giving None for a name it does
 * not know.
 */
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads the hint names of the remote configuration.</summary>
public interface IGameHintIdMapper
{
    GameHintId Map(string hint);
}

/// <inheritdoc />
public sealed class GameHintIdMapper : IGameHintIdMapper
{
    public const string SwapHint = "swap";
    public const string BombHint = "bomb";
    public const string UndoHint = "undo";
    public const string EraserHint = "eraser";

    /// <summary>
    /// Case counts, so "swap" gives Swap but "Swap" gives None. The lightbulb hint has no name here
    /// either, so "lightbulb" also ends as None.
    /// </summary>
    public GameHintId Map(string hint) => hint switch
    {
        SwapHint => GameHintId.Swap,
        BombHint => GameHintId.Bomb,
        UndoHint => GameHintId.Undo,
        EraserHint => GameHintId.Eraser,
        _ => GameHintId.None,
    };
}
