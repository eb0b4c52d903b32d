/*
 * Carries what a move scored and whether it placed a spinner or changed the active player; its
 * values are fixed at construction.
 */
namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>What a player's action brought.</summary>
public class PlayerActionResult(int moveScore, bool spinnerPlaced, bool activePlayerChanged) : ICloneable
{
    public int MoveScore { get; } = moveScore;

    public bool SpinnerPlaced { get; } = spinnerPlaced;

    public bool ActivePlayerChanged { get; } = activePlayerChanged;

    public virtual object Clone() => new PlayerActionResult(MoveScore, SpinnerPlaced, ActivePlayerChanged);
}
