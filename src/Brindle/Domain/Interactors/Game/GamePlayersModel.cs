using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc />
public sealed class GamePlayersModel : IGamePlayersModel
{
    public IProperty<BrindlePlayer> MainPlayer() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> OpponentPlayer() => throw new NotImplementedException();

    public IProperty<Dictionary<string, bool>> MutedPlayers() => throw new NotImplementedException();

    public bool IsPlayerMuted(string playerId) => throw new NotImplementedException();

    public void ToggleMute(string playerId) => throw new NotImplementedException();

    public void Initialize() => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
