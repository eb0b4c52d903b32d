/*
 * Carries each player's calls from his connection to the room he sits in. SignalR makes a new hub
 * for each call, so the player, his guest and his room are kept in the connection's items.
 * Connecting turns the token into a player, Enter seats him through the RoomHouse, and the calls
 * after that go straight to his room, or do nothing while he has none. Leaving and losing the
 * connection both end in the private Leave.
 */
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Hosting;
using Kestrova.Brindle.Server.Storage;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Domain.Entities.Game;
using Microsoft.AspNetCore.SignalR;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>Connects players with their rooms. The token that opened a connection says who speaks over it.</summary>
internal sealed class RoomsHub(RoomHouse house, Database database, ServerOptions options, IHubContext<RoomsHub, IRoomGuest> lines) : Hub<IRoomGuest>, IRoomHost
{
    private const int LongestId = 64;

    private string Player
    {
        get => (string)Context.Items[nameof(Player)]!;
        set => Context.Items[nameof(Player)] = value;
    }

    private Guest Guest
    {
        get => (Guest)Context.Items[nameof(Guest)]!;
        set => Context.Items[nameof(Guest)] = value;
    }

    private Room? Room
    {
        get => Context.Items.TryGetValue(nameof(Room), out var room) ? (Room?)room : null;
        set => Context.Items[nameof(Room)] = value;
    }

    public override async Task OnConnectedAsync()
    {
        var token = Context.GetHttpContext()!.Request.Headers[Functions.TokenHeader].ToString();
        // The guest outlives this hub instance, so his line comes from the hub context rather than
        // from the hub's own Clients.
        Guest = new(lines.Clients.Client(Context.ConnectionId), Context.Abort, options.Clock);
        try
        {
            Player = await database.Run(call => Tokens.FindPlayer(call, token));
        }
        catch (Refusal)
        {
            Context.Abort();
        }
    }

    public override Task OnDisconnectedAsync(Exception? exception)
    {
        // A refused connection ends here too; it has no room, so its missing player is never read.
        Leave(forGood: false);
        return Task.CompletedTask;
    }

    public async Task<RoomEntry?> Enter(RoomForm form)
    {
        if (form.RoomId.Length > LongestId || !IsSound(form.Properties))
            return null;

        // Name, avatar and country come from the account; of the player himself, the form brings
        // only the two styles.
        var account = await database.Run(call => Players.Get(call, Player));
        var player = new BrindlePlayer(
            account.Id,
            account.Id,
            account.UserId,
            account.Name,
            account.Avatar,
            account.Country,
            StyleOf(form.DicesStyle),
            StyleOf(form.ApplicationStyle),
            IsMe: false,
            IsBot: false,
            IsOnline: true,
            DateTimeOffset.FromUnixTimeSeconds(account.CreatedAt).UtcDateTime);

        // Gives up only a seat taken over this same connection. Whoever returns after a cut has a
        // new one without a room, so the seat that waits for him stays his.
        Leave(forGood: true);
        if (house.Enter(player, Guest, form) is not { } seat)
            return null;

        // Has to be set before the check below, as Leave finds the seat through it.
        Room = seat.Room;

        // Where his line broke meanwhile, that was told before he had a seat to lose.
        if (Context.ConnectionAborted.IsCancellationRequested)
            Leave(forGood: false);
        return seat.Entry;
    }

    public Task<bool> Post(byte code, string command) => Task.FromResult(Room?.Post(Guest, code, command) ?? false);

    public Task Dress(string dicesStyle, string applicationStyle)
    {
        Room?.Dress(Guest, StyleOf(dicesStyle), StyleOf(applicationStyle));
        return Task.CompletedTask;
    }

    public Task StandIn(string[] playersIds)
    {
        Room?.StandIn(Guest, playersIds);
        return Task.CompletedTask;
    }

    public Task SetClosed(bool closed)
    {
        Room?.SetClosed(Guest, closed);
        return Task.CompletedTask;
    }

    public Task Leave()
    {
        Leave(forGood: true);
        return Task.CompletedTask;
    }

    /// <summary>
    /// With forGood false the seat may be kept for a return. Clearing the room makes a second call
    /// harmless, as when a player leaves and then disconnects.
    /// </summary>
    private void Leave(bool forGood)
    {
        if (Room is { } room)
            house.Leave(room, Player, Guest, forGood);
        Room = null;
    }

    private static bool IsSound(BrindleRoomProperties properties) =>
        properties.RoomType is BrindleRoomType.Lobby or BrindleRoomType.Matchmaking
        && properties.RoomVersion.Length <= LongestId
        && properties.InviteLink.Length <= PlainText.LongestAddress;

    private static string StyleOf(string text) => PlainText.Clean(text, LongestId);
}
