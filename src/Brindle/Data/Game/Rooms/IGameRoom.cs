using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>Who sits at a table, and what connects them. It lives until the player leaves.</summary>
public interface IGameRoom : IDisposable
{
    /// <summary>Brings every command back to all copies of the table.</summary>
    ITableChannel Channel { get; }

    /// <summary>By which the game here is timed.</summary>
    IGameClock Clock { get; }

    /// <summary>Told anew only when something has changed. It is out of reach once the player has sat down with another device.</summary>
    IProperty<BrindleRoom> State { get; }

    /// <summary>How long the others have waited for the present turn; nothing where nobody does.</summary>
    TimeSpan TurnTime { get; }

    /// <summary>The table is laid: what has happened here before comes over the channel now, and then whatever happens.</summary>
    void Start();

    /// <summary>Tells the others how the player of this device looks now.</summary>
    void UpdateLocalPlayer(BrindlePlayer player);

    void AddBot(BrindlePlayer bot);

    /// <summary>Has bots go on for players who have left. A seat keeps its id, as the game knows it by that.</summary>
    void ReplaceWithBots(IReadOnlyDictionary<string, BrindlePlayer> bots);

    void SetClosed(bool closed);

    /// <summary>Goes on without those who are elsewhere.</summary>
    void SwitchOffline();
}
