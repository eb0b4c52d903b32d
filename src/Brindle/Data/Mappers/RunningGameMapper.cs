using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class RunningGameMapper
{
    /// <returns>None where there is no such game, or none that this game knows.</returns>
    public static RunningGame? Map(RunningGameData? data)
    {
        var game = GameIdConverter.ToBrindleGameId(GameIdConverter.FromCloud(data?.GameType));
        return data?.RoomId is { Length: > 0 } roomId && game != BrindleGameId.None ? new(roomId, game, data.IsLobby, data.OpponentName ?? "") : null;
    }
}
