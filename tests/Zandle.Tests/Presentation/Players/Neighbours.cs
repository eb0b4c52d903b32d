/*
 * Writes other players straight into the cloud with the rights of a server, and runs the game's
 * frames until each write is complete. The name serves as the id as well, so Leave reaches the
 * player that Join made under the same name.
 */
using Kestrova.Engine;
using Kestrova.Platform.Cloud;

namespace Kestrova.Zandle.Tests.Presentation.Players;

/// <summary>Other players in the running game's cloud.</summary>
internal static class Neighbours
{
    /// <summary>
    /// The user and the awards go out in one call. Each award becomes an entry of amount 1 in that
    /// user's inventory, and without awards the user is written alone.
    /// </summary>
    public static void Join(RunningGame game, string name, int score, params string[] awards)
    {
        var now = WallClock.UtcNow;
        var written = CloudPlatform.Device.WriteAsServer(
        [
            new("nimbal_users", name, new Dictionary<string, object?>
            {
                ["id"] = name,
                ["name"] = name,
                ["created_at"] = now,
                ["updated_at"] = now,
                ["game_statistics"] = new Dictionary<string, object?> { ["classic"] = new Dictionary<string, object?> { ["max_score"] = score } },
            }),
            .. awards.Select(award => new CloudWrite($"nimbal_users/{name}/inventory", award, new Dictionary<string, object?>
            {
                ["catalog_item_id"] = award,
                ["amount"] = 1,
                ["created_at"] = now,
                ["updated_at"] = now,
            })),
        ]);
        game.Host.Until(() => written.IsCompleted);
    }

    /// <summary>
    /// Sets a mark on the user's record and does not remove it.
    /// </summary>
    public static void Leave(RunningGame game, string name)
    {
        var written = CloudPlatform.Device.WriteAsServer(new CloudWrite("nimbal_users", name, new Dictionary<string, object?> { ["is_deleted"] = true }));
        game.Host.Until(() => written.IsCompleted);
    }
}
