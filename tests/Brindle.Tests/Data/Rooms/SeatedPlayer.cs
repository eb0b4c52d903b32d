using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Common.Tests.Data.Rooms;

/// <summary>Somebody with a table of his own, as in a window of his own.</summary>
internal sealed class SeatedPlayer(RoomsOnServer rooms, string id, string token)
{
    private (GameState State, BrindleRoom Room) _answered;

    public string Id => id;

    public string Token => token;

    /// <summary>None in a window that was opened later.</summary>
    public Brindle.Server.Tests.Player? Account { get; init; }

    public GameTable Table { get; } = new();

    public BrindleRoom Room => Table.RoomState.Get();

    public GameState State => Table.State.Get();

    public bool IsPlaying => State.GameRunningState == TriggerState.Active;

    public bool IsOver => State.GameRunningState == TriggerState.Idle;

    /// <summary>All that a player can see of the game.</summary>
    public string Board => BoardOf(State);

    public static string BoardOf(GameState state) => string.Join(
        '\n',
        [
            .. state.BoardDices.Select(static dice => $"{dice} {dice.IsSpinner} {string.Join(',', dice.ConnectedDices)}"),
            .. state.PlayersHands.Select(static hand => $"{hand.OwnerId} {string.Join(',', hand.Dices)}"),
            .. state.PlayersTotalScore.Concat(state.PlayersRoundScore).Select(static score => $"{score.OwnerId} {score.Score}"),
            string.Join(',', state.Boneyard),
            $"{state.Game} {state.Round} {state.ActivePlayerId} {state.GameRunningState} {state.RoundRunningState} {state.RoundResults.Count}",
        ]);

    /// <returns>False where there is no seat.</returns>
    public bool Enter(BrindleRoomProperties properties, string roomId = "") =>
        rooms.Await(Enter(new RoomForm(properties, "", "") { RoomId = roomId }));

    /// <returns>False where there is no seat.</returns>
    public async Task<bool> Enter(RoomForm form)
    {
        if (await OnlineGameRoom.Enter(form, new FirebaseClientCredentials(token, id, id)) is not { } room)
            return false;

        Table.Enter(room);
        return true;
    }

    /// <summary>His line breaks, and he goes on without it.</summary>
    public void PlayAlone()
    {
        rooms.CutLines(token);
        Table.Room!.SwitchOffline();
    }

    public void Begin(GameId game, int maxScore)
    {
        rooms.Until(() => Room.IsFilled);
        Assert.Equal(ErrorVariant.None, Table.CreateGame(game, maxScore));
        Assert.Equal(ErrorVariant.None, Table.StartGame());
    }

    /// <summary>Does whatever is his to do now, once.</summary>
    public void Play(Random random)
    {
        var state = State;
        if (_answered == (state, Room) || !IsPlaying || Room.IsUnreachable)
            return;

        _answered = (state, Room); // whoever leads only from now on is asked once more
        if (state.RoundRunningState != TriggerState.Active)
        {
            if (Room.IsMaster)
                Table.Game!.StartRound();
            return;
        }

        if (state.ActivePlayerId != id)
            return;

        Move(random);
        if (random.Next(10) == 0)
            Move(random); // an impatient finger
    }

    public ErrorVariant Move(Random random)
    {
        var playable = State.PlayersHands.Single(hand => hand.OwnerId == id).Dices.FindAll(static dice => dice.CanBePlaced);
        if (playable.Count == 0)
            return Table.Game!.PickRandomBoneyardDice(id);

        var dice = playable[random.Next(playable.Count)];
        var place = dice.Connections.Count > 0 ? dice.Connections[random.Next(dice.Connections.Count)].Target : Dice.None;
        return Table.Game!.CompleteMove(id, dice, place);
    }
}
