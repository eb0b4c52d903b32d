using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>Lays a table on this device and seats a bot at it.</summary>
public interface IBotMatch
{
    /// <summary>Leaves the last table and starts a game at a new one. When the task is done, the table's screen can open.</summary>
    Task Start(BrindleGameId game);
}
