using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Data.Repositories;
using Kestrova.Nimbal.Tests;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>The home page's model on a phone with a real back end, late on 1 March 2026.</summary>
internal sealed class TestHome : IDisposable
{
    private const string Board = """
        5 5 4 4 3 3 2 2 1
        1 2 3 4 5 4 3 2 2
        """;

    private readonly PlayerClock _clock = new("2026-03-01 22:00");

    public TestHome()
    {
        Player = new(Phone.Game) { Tournament = new("monthly", true, null) };
        var days = new NimbalDailyChallengesRepository(
            new NimbalDailyChallengesMonthlySummaryMapper(new NimbalCatalogItemMapper()), new NimbalDailyChallengeResultMapper(), Phone.Game);
        Model = new(Player, Player.Repository, Player, Player, Player, days, Player);
    }

    public Household Phone { get; } = Household.Playing();

    public TestPlayer Player { get; }

    public HomeModel Model { get; }

    public GameSave? StoredGame => Player.Repository.GetGameSave();

    /// <summary>The player comes home from a game of two pairs, which was killed when the statistics knew of one.</summary>
    public static TestHome AfterGame()
    {
        var home = new TestHome();
        var game = TestGame.With(Board, home.Player);
        game.Tap(0, 0).Tap(0, 1).Model.RequestSaveGame();
        game.Tap(0, 2).Tap(0, 3).Model.SetGameTime(60);
        home.Model.Initialize();
        home.Phone.Settle();
        return home;
    }

    /// <summary>Another game, saved after its first pair.</summary>
    public void PlayNewGame()
    {
        using var game = TestGame.With(Board, Player);
        game.Tap(0, 4).Tap(0, 5).Model.RequestSaveGame();
    }

    public object Total(string property) => Phone.Statistic("classic", property);

    public void Dispose()
    {
        Model.Dispose();
        Phone.Dispose();
        _clock.Dispose();
    }
}
