/*
 * Reads a game id from configuration text by handing it to GameIdConverter.FromConfig.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

public static class BrindleGameIdConfigMapper
{
    public static BrindleGameId Map(string text) => GameIdConverter.FromConfig(text);
}
