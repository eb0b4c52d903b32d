using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>The two players at the table, and whom of them the player does not want to hear.</summary>
public interface IGamePlayersModel : IDisposable
{
    IProperty<BrindlePlayer> MainPlayer();

    IProperty<BrindlePlayer> OpponentPlayer();

    IProperty<Dictionary<string, bool>> MutedPlayers();

    bool IsPlayerMuted(string playerId);

    void ToggleMute(string playerId);

    void Initialize();
}
