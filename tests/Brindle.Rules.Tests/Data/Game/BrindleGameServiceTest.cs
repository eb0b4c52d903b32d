/*
 * Checks the game service as a table of players would use it: whole games, the text of its
 * commands, damaged commands and a forced turn. The constructor joins a recorder and one master
 * service to the same channel, so a test can compare what was sent with the state it led to.
 * Further services act as copies, fed either by that channel or by hand through
 * HandleRemoteGameCommand. StateOf reads the present state of a service for the comparisons. The
 * clock is never moved on, so nothing here may depend on a wait that runs out.
 */
using Kestrova.Common.Data.Game;
using Kestrova.Common.Data.Game.AI;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Data.Game.Service.Net;
using Kestrova.Common.Data.Game.Service.Net.Commands;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Rules.Tests.Data.Game;

public sealed class BrindleGameServiceTest : IDisposable
{
    private readonly LocalTableChannel _channel = new();
    /// <summary>
    /// The sent commands in their order: creating a game gives entry 0 and starting it entry 1, as
    /// SetPlayers sends nothing.
    /// </summary>
    private readonly List<string> _commands = [];
    private readonly BrindleGameService _service;

    public BrindleGameServiceTest()
    {
        // The recorder subscribes before the service exists, so the list has no gap at its
        // beginning and the tests can rely on the indexes.
        _channel.Subscribe(BrindleGameService.GameServiceDataCode, _commands.Add);
        _service = new BrindleGameService(_channel, new TestClock());
        _service.SetPlayers(["Ann", "Ben"]);
    }

    public void Dispose() => _service.Dispose();

    [Theory]
    [InlineData(GameId.AllFives)]
    [InlineData(GameId.Draw)]
    [InlineData(GameId.Block)]
    public void Two_agents_play_a_whole_game_and_every_copy_sees_the_same(GameId variant)
    {
        // The copy is never given the players; it has to learn them from the start command on the
        // shared channel.
        using var copy = new BrindleGameService(_channel, new TestClock());
        copy.SetMaster(false);
        Assert.Equal(ErrorVariant.NotMasterServer, copy.CreateGame(variant, 0, 100));
        foreach (var player in new[] { "Ann", "Ben" })
        {
            _service.FindAgent(player)!.SetThinkingMode(AgentMode.Undefined);
            // With both seats on autopilot nobody has to call CompleteMove, and StartGame below
            // plays until the game is over.
            _service.SetAutopilot(player, true);
        }

        // The next round is asked for while the last one's end is still being told.
        var told = new List<GameEventId>();
        // StartRound is called inside the observer, so the service must accept it before it has
        // finished telling of RoundOver.
        using var rounds = _service.GetGameEventsObservable().Subscribe(gameEvent =>
        {
            told.Add(gameEvent.Id);
            if (gameEvent.Id == GameEventId.RoundOver)
                Assert.Equal(ErrorVariant.None, _service.StartRound());
        });

        _service.CreateGame(variant, 0, 100);
        _service.StartGame();

        var (state, other) = (StateOf(_service), StateOf(copy));
        Assert.Equal(TriggerState.Idle, state.GameRunningState);
        Assert.Equal(GameEventId.GameOver, told[^1]);
        // A first round is told as GameStart and a later one as RoundStart, so a game of three
        // rounds has three such events and three results.
        Assert.Equal(state.RoundResults.Count, told.Count(id => id is GameEventId.GameStart or GameEventId.RoundStart));
        Assert.Equal(state.BoardDices, other.BoardDices);
        Assert.Equal(state.Boneyard, other.Boneyard);
        Assert.Equal(state.PlayersIds.Select(state.GetPlayerScore), other.PlayersIds.Select(other.GetPlayerScore));
        Assert.Equal(ErrorVariant.None, _service.ReCreateGame());
    }

    [Fact]
    public void Commands_travel_in_the_form_that_every_copy_knows()
    {
        _service.CreateGame(GameId.AllFives, 0, 250);
        // The text is compared as a whole, since names, order and numbers are all part of the
        // form: AllFives goes out as 2.
        Assert.Equal("""{"command":1,"instigatorId":"GameManager","game":2,"maxRounds":0,"maxScore":250}""", _commands[0]);

        // A tile that is put to no other one carries -1 and -1 as its target, not null.
        Assert.Equal(
            """{"command":4,"instigatorId":"Ann","actionDice":{"sideA":5,"sideB":5},"connectToDice":{"sideA":-1,"sideB":-1}}""",
            new CompleteMoveCommand("Ann", new(5, 5), new(-1, -1)).Serialized());

        _service.StartGame();
        var start = GameCommand.Deserialize<StartGameCommand>(_commands[1]);
        Assert.Equal(["Ann", "Ben"], start.Data.PlayersIds);
        // The deal is random, so only the fixed parts are matched, and a dot stands for the number
        // on a side.
        Assert.Matches("""^{"command":2,"instigatorId":"GameManager","data":{"playersIds":\["Ann","Ben"],"boneyardDices":\[{"sideA":""", _commands[1]);
        Assert.Matches(""","playersDices":\[{"ownerId":"Ann","dices":\[{"sideA":.,"sideB":.,"ownerId":"Ann"},""", _commands[1]);
    }

    [Fact]
    public void A_command_that_is_damaged_or_cheats_changes_nothing()
    {
        _service.CreateGame(GameId.Draw, 0, 200);
        _service.StartGame();
        var start = _commands[^1];
        var hand = GameCommand.Deserialize<StartGameCommand>(start).Data.PlayersDices[0];
        // Tile must give exactly the text of the serialized hand. Otherwise Replace would find
        // nothing, the command would stay sound, and the check for an exception would fail.
        var (first, second) = (Tile(hand.Dices[0].SideA, hand.Dices[0].SideB), Tile(hand.Dices[1].SideA, hand.Dices[1].SideB));

        // This service has a channel of its own, so it hears only the commands that the test hands
        // to it.
        using var other = new BrindleGameService(new LocalTableChannel(), new TestClock());
        other.CreateGame(GameId.Draw, 0, 200);
        var before = StateOf(other);
        string[] bad =
        [
            "",
            "null",
            """{"command":0,"instigatorId":"Ann"}""",
            """{"command":6,"instigatorId":"Ann"}""",
            """{"command":2,"instigatorId":"Ann"}""",
            """{"command":2,"instigatorId":"Ann","data":{"playersIds":["Ann","Ben"],"boneyardDices":[null],"playersDices":[]}}""",
            start.Replace(first, second), // one tile twice
            start.Replace(first, """{"sideA":7,"sideB":7,"ownerId":"Ann"}"""),
            start.Replace(first + ",", ""), // a hand of six
            start.Replace(first, first.Replace("Ann", "Ben")),
            start.Replace("""["Ann","Ben"]""", """["Ann","Cleo"]"""), // nobody's hand, and a seat without one
            start.Replace("""["Ann","Ben"]""", """["Ann","Ann"]"""),
        ];

        Assert.All(bad, command => Assert.ThrowsAny<Exception>(() => other.HandleRemoteGameCommand(command)));
        // The same object, not merely an equal one: a refused command may not even put a new state
        // in place of the old.
        Assert.Same(before, StateOf(other));

        // The sound command is still accepted after all the refused ones, which shows that they
        // left nothing half done.
        other.HandleRemoteGameCommand(start);
        Assert.Equal(StateOf(_service).PlayersHands[0].Dices, StateOf(other).PlayersHands[0].Dices);
        // This one can be read, but picking no tile doesn't fit the running game, and that is told
        // apart as a DesyncException.
        Assert.Throws<DesyncException>(() => other.HandleRemoteGameCommand(
            """{"command":5,"instigatorId":"Ann","boneyardDice":{"sideA":-1,"sideB":-1}}"""));

        static string Tile(int a, int b) => $$"""{"sideA":{{a}},"sideB":{{b}},"ownerId":"Ann"}""";
    }

    [Fact]
    public void A_player_who_is_too_slow_has_his_turn_finished_and_nothing_more()
    {
        _service.CreateGame(GameId.Block, 0, 150);
        _service.StartGame();
        // Who begins depends on the deal, so the test asks for the active player instead of
        // assuming Ann.
        var player = StateOf(_service).ActivePlayerId!;

        Assert.Equal(ErrorVariant.PlayerNotRegistered, _service.CompleteMove("Cleo"));
        Assert.Equal(ErrorVariant.PlayerIsNotActive, _service.CompleteMove(player == "Ann" ? "Ben" : "Ann"));
        Assert.Equal(ErrorVariant.None, _service.CompleteMove(player));
        // Exactly one tile lies on the table, and it came from the slow player; finishing his turn
        // must not play the opponent's as well.
        Assert.Equal([player], StateOf(_service).RoundActions.Where(static action => action.ActionVariant == PlayerActionId.DropDice).Select(static action => action.InstigatorId));
    }

    private static GameState StateOf(BrindleGameService service)
    {
        GameState? state = null;
        // Relies on the observable telling the present state during Subscribe; the subscription is
        // dropped at once, so later states don't arrive here.
        service.GetGameStateObservalbe().Subscribe(now => state = now).Dispose();
        return state!;
    }
}
