namespace Kestrova.Common.Domain.Entities.Game;

public sealed class PlayerHandChangedEventArgs(string playerId, bool isMainPlayerHand) : EventArgs
{
    public string PlayerId { get; } = playerId;

    /// <summary>Whether it is the hand of this device's player.</summary>
    public bool IsMainPlayerHand { get; } = isMainPlayerHand;
}
