/*
 * Checks what happens in the main menu before a game: which prompt MainMenuModel shows and how
 * StartGameModel answers the wish to play. MenuServices takes the part of the server, while the
 * session data and the preferences are real repositories. Answers arrive only while the running
 * game is stepped, so tests call _game.Host.Until or Run before they look at a result. Prompts and
 * StartGame build the two models, and Prompts also collects what the menu asks for.
 */
using Kestrova.Brindle.Server.Tests;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Domain;

public sealed class MenuModelTests : IDisposable
{
    private readonly RunningBrindle _game = new RunningBrindle().UntilHome();
    private readonly MenuServices _services = new() { Profile = Player(isEdited: false) };
    private readonly BrindleSessionDataRepository _session = new();
    private readonly BrindlePlayerPrefsRepository _prefs = new();

    /// <summary>
    /// WallClock.Source is static: without this line the travelling clock of the inbox test would
    /// stay in place for the tests that follow.
    /// </summary>
    public void Dispose()
    {
        WallClock.Source = TimeProvider.System;
        _game.Dispose();
    }

    /// <summary>
    /// The inbox comes first, then the question who the player is, then the rating. At opening 1 a
    /// message wins over a rating that is due; at opening 2 "who" appears unless it was asked
    /// before or the profile is edited. In these rows one game won leads to a rating, none or two
    /// do not.
    /// </summary>
    [Theory]
    [InlineData(1, 0, false, false, 1, "rate")]
    [InlineData(1, 0, false, false, 0, "")]
    [InlineData(1, 1, false, false, 1, "inbox")]
    [InlineData(2, 0, false, false, 1, "who")]
    [InlineData(2, 0, true, false, 1, "rate")]
    [InlineData(2, 0, false, true, 1, "rate")]
    [InlineData(2, 0, false, true, 2, "")]
    public void The_menu_opens_one_thing_at_most(int opening, int messages, bool wasAsked, bool isEdited, int gamesWon, string expected)
    {
        // One less than the opening wanted, because Initialize counts the opening itself.
        _session.MainMenuOpenCounter().Set(opening - 1);
        _session.IsRequestedAuth().Set(wasAsked);
        (_prefs.GamesWon, _prefs.GamesWonOnLastAppReview) = (gamesWon, -1);
        _services.Profile = Player(isEdited);
        if (messages > 0)
            _services.Inbox.Add(Message);

        // Joining the prompts makes a second one fail the test too: "inbox rate" would not equal
        // "inbox".
        Assert.Equal(expected, string.Join(' ', Prompts(static menu => menu.Initialize())));
        Assert.Equal(wasAsked || expected == "who", _session.IsRequestedAuth().Get());
    }

    [Fact]
    public void The_inbox_is_looked_into_every_five_minutes()
    {
        var clock = new TravellingClock();
        WallClock.Source = clock;
        _services.Inbox.Add(Message);

        var prompts = Prompts(menu =>
        {
            // After two minutes nothing is requested. Three more make five, so the next refresh
            // asks, and the one right after it does not ask again.
            clock.Wait(TimeSpan.FromMinutes(2));
            menu.RefreshInbox();
            Assert.Equal(0, _services.InboxRequests);
            clock.Wait(TimeSpan.FromMinutes(3));
            menu.RefreshInbox();
            menu.RefreshInbox();
        });

        Assert.Equal(["inbox"], prompts);
        Assert.Equal(1, _services.InboxRequests);
    }

    /// <summary>
    /// Chips are compared first, so 100 suffice even with the host out of reach. Only with too few
    /// does the host decide which error it is: 99 is NotEnoughBalance if it is reachable and
    /// NoInternetConnection if not. Draw is missing from the games of MatchServices, so neither
    /// chips nor host matter.
    /// </summary>
    [Theory]
    [InlineData(BrindleGameId.Block, 100, false, StartGameError.None)]
    [InlineData(BrindleGameId.Block, 99, true, StartGameError.NotEnoughBalance)]
    [InlineData(BrindleGameId.Block, 99, false, StartGameError.NoInternetConnection)]
    [InlineData(BrindleGameId.Draw, 100, true, StartGameError.GameNotFound)]
    public void Whoever_has_the_chips_may_play(BrindleGameId game, long chips, bool isHostThere, StartGameError expected)
    {
        _services.Balance = new("", [new(CurrencyId.Chips, chips)]);
        _services.Host.SetResult(isHostThere);
        using var model = StartGame();

        var question = model.CanStartGame(game);
        _game.Host.Until(() => question.IsCompleted);
        var result = question.Result;

        // The game is named even when it can't be started; only GameNotFound comes without one.
        Assert.Equal((expected, expected == StartGameError.None, expected == StartGameError.GameNotFound), (result.Error, result.IsSuccess, result.Game is null));
    }

    [Fact]
    public void Only_the_last_wish_to_play_is_answered()
    {
        List<StartGameError> answers = [];
        var model = StartGame();
        model.OnStartGameResult().Subscribe(result => answers.Add(result.Error));

        // Both wishes wait for the same Host task, so its result would answer both if the second
        // didn't replace the first.
        model.StartGame(BrindleGameId.Block);
        model.StartGame(BrindleGameId.Block);
        _services.Host.SetResult(true);
        _game.Host.Until(() => answers.Count > 0); // the server is asked for a running game first
        // Runs on after the first answer, to give a second one the time to appear.
        _game.Host.Run(0.5f);
        Assert.Equal([StartGameError.NotEnoughBalance], answers);

        // The old source is already completed and would answer at once; a new one keeps the
        // question open until the model is disposed.
        _services.Host = new();
        model.StartGame(BrindleGameId.Block);
        model.Dispose();
        _services.Host.SetResult(true);
        _game.Host.Run(0.5f);
        Assert.Single(answers);
    }

    [Fact]
    public void A_silent_server_is_waited_for_once()
    {
        _services.Balance = new("", [new(CurrencyId.Chips, 99)]);
        var games = Spy<IGameRepository>.Create();
        var runningGame = new TaskCompletionSource<RunningGame?>();
        games.Answer = (_, _) => runningGame.Task;
        using var model = StartGame(games.Object);

        var question = model.CanStartGame(BrindleGameId.Block);

        // Both questions are already out before either has an answer, so the player waits for the
        // slower one and not for one after the other.
        Assert.Equal((1, 1), (games.Count(nameof(IGameRepository.FindRunningGame)), _services.HostRequests));
        _services.Host.SetResult(false);
        // A failed search for a running game must not escape as an exception; the player still
        // gets an ordinary error.
        runningGame.SetException(new TimeoutException());
        _game.Host.Until(() => question.IsCompleted);
        Assert.Equal(StartGameError.NoInternetConnection, question.Result.Error);
    }

    private static InboxMessage Message => new("1", "", "", 0, default, null, null, null, null, null, null);

    /// <summary>
    /// An edited profile has two dates a day apart, an unedited one has them equal.
    /// </summary>
    private static PlayerProfile Player(bool isEdited) =>
        new("me", "me", "Mira", "", "", true, DateTime.UnixEpoch, isEdited ? DateTime.UnixEpoch.AddDays(1) : DateTime.UnixEpoch, null);

    /// <summary>
    /// Subscribes before it uses the menu, so that prompts given during Initialize are not missed,
    /// and then runs the game for half a second for those that come later.
    /// </summary>
    private List<string> Prompts(Action<MainMenuModel> use)
    {
        List<string> prompts = [];
        using var menu = new MainMenuModel(_session, new FirebaseRepository(), _services, _services, _services, _prefs, new BrindleConfigRepository());
        menu.OnReceiveInboxMessage().Subscribe(() => prompts.Add("inbox"));
        menu.OnReceiveAuthRequest().Subscribe(() => prompts.Add("who"));
        menu.OnReceiveRateAppRequest().Subscribe(() => prompts.Add("rate"));
        use(menu);
        _game.Host.Run(0.5f);
        return prompts;
    }

    /// <summary>
    /// Takes the real GameRepository unless a test brings a spy. The games on offer come from a
    /// fresh MatchServices, the balance and the host from _services.
    /// </summary>
    private StartGameModel StartGame(IGameRepository? games = null) => new(
        new MatchServices(), _services, _services, games ?? new GameRepository(), RequestStartGameHandlerFunction.Default, CheckGameScoreMultiplierAvailabilityFunction.Default);
}
