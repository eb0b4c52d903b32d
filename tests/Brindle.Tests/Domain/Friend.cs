using Kestrova.Brindle.Server.Tests;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Common.Tests.Domain;

/// <summary>Somebody else who uses the same server, with a table of his own.</summary>
internal sealed class Friend(Player player)
{
    public string Id => player.Id;

    public GameTable Table { get; } = new();

    public BrindleRoom Room => Table.RoomState.Get();

    public static async Task<Friend> SignIn()
    {
        var address = ServerPlace.Find() ?? throw new InvalidOperationException("No server runs.");
        var player = new Player(new($"http://127.0.0.1:{address.Port}"));
        await player.SignIn();
        return new(player);
    }

    /// <summary>The same player in another window. The one before ends with the game that it was made in.</summary>
    public Friend Anew() => new(player);

    /// <returns>False where there is no seat.</returns>
    public async Task<bool> Enter(BrindleRoomProperties properties, string roomId = "")
    {
        var form = new RoomForm(properties, "", "") { RoomId = roomId };
        if (await OnlineGameRoom.Enter(form, new FirebaseClientCredentials(player.Token, Id, Id)) is not { } room)
            return false;

        Table.Enter(room);
        return true;
    }

    public void Begin(GameId game, int maxScore)
    {
        Assert.Equal(ErrorVariant.None, Table.CreateGame(game, maxScore));
        Assert.Equal(ErrorVariant.None, Table.StartGame());
    }
}
