/*
 * Writes a game id as the server names it, through GameIdConverter.ToCloud.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

public static class CloudBrindleGameIdMapper
{
    public static string Map(GameId game) => GameIdConverter.ToCloud(game);
}
