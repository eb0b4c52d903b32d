/*
 * Keeps a mini-game's availability as the server's number; MiniGameMapper makes it a date.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class BaseMiniGameEntryMapper
{
    public static BaseMiniGameEntry Map(MiniGameData miniGame) => new(miniGame.Id, miniGame.AvailableAt);
}
