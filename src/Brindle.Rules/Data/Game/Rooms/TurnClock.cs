using Kestrova.Common.Data.Game.Service.Net;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>How long strangers wait for each other. A turn that nobody plays in time is played by whoever waits for it.</summary>
public static class TurnClock
{
    /// <summary>What a player has for his turn.</summary>
    public static readonly TimeSpan OwnTime = TimeSpan.FromSeconds(40);

    /// <summary>After which his opponent has the turn played. It leaves a last move the time to arrive.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(45);

    /// <summary>Drawing a tile does not end a turn.</summary>
    public static bool IsNewTurn(GameCommandId command) => command != GameCommandId.PickBoneyardDice;
}
