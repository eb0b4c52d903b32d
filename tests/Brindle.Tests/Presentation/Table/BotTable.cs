/*
 * Lays a table against a random bot by driving the game repository directly, while the host runs
 * until the asynchronous steps are done.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation.Table;

/// <summary>A table with a bot that is there at once, without the search that leads a player to one.</summary>
internal static class BotTable
{
    public static void Lay(HeadlessHost host, BrindleGameId variant)
    {
        var laying = Lay(variant);
        host.Until(() => laying.IsCompleted);
        // The task has completed by now, so this does not block; it rethrows the exception of a
        // failed step, unwrapped.
        laying.GetAwaiter().GetResult();
    }

    private static async Task Lay(BrindleGameId variant)
    {
        // The winning score is read once, because the room properties and the game itself must
        // agree on it.
        var (table, game, winScore) = (new GameRepository(), GameIdConverter.ToGameId(variant), new BrindleConfigRepository().GetGameWinScore(variant));
        await new RegisterBrindlePlayerFunction().Execute(LoadingMode.Local);
        table.Disconnect();
        table.Connect();
        await table.CreateRoom(false, BrindleRoomProperties.Matchmaking(game, table.RoomVersion(), winScore), "");
        table.AddBotPlayer(await table.GetRandomBot());
        table.CreateGame(game, winScore);
        table.StartGame();
    }
}
