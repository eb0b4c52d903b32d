/*
 * Fills the league page, the cup page and the cup's card on the home page with made-up players.
 * Open brings the main menu to a page and waits for its stub; only then do Show and Cup set the
 * content states and hand over data that the mappers have turned into view models. League,
 * Tournament and Chips build that data, with end times counted from the clock at the moment of the
 * call. NotLoaded stops after Open and so leaves the page as the game itself shows it.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Gallery;

/// <summary>The leagues and their cup. No server is there, so the pages are told who plays.</summary>
internal static class LeagueScreens
{
    /// <summary>
    /// Names, avatars and countries are read with the same index, at % 10, so each array must keep
    /// ten entries in matching order. Player 12 gets entry 2 again. Entry 2 is also the one marked
    /// as the player himself, in place 3.
    /// </summary>
    private static readonly string[] s_names = ["Sanne", "Zofia", "Mira", "Aoife", "Maximiliane von Hohenzollern", "Lucas", "Kadri", "Константин", "Oskar", "Noor"];
    private static readonly string[] s_avatars = ["bear", "rabbit", "fox", "cat", "chick", "frog", "penguin", "owl", "koala", "panda"];
    private static readonly string[] s_countries = ["nl", "pl", "it", "ie", "de", "fr", "se", "ua", "dk", "gb"];

    /// <summary>
    /// The league and the cup share this list, so a changed amount shows on both.
    /// </summary>
    private static readonly List<Award> s_awards = [Chips(1, 800), Chips(2, 600), Chips(3, 400)];

    public static void NotLoaded(RunningBrindle game) => Open<LeagueFragmentScene>(game, MainMenuPage.League);

    /// <summary>
    /// 52.2 hours are 2 days, 4 hours and 12 minutes.
    /// </summary>
    public static void Available(RunningBrindle game) => Show(game, 20, TimeSpan.FromHours(52.2), isParticipating: true);

    public static void NotJoined(RunningBrindle game) => Show(game, 0, TimeSpan.FromHours(5.6), isParticipating: false);

    /// <summary>
    /// The negative time puts the end one minute before now. Seven players make three Up, two Safe
    /// and two Down.
    /// </summary>
    public static void Ended(RunningBrindle game) => Show(game, 7, TimeSpan.FromMinutes(-1), isParticipating: true);

    public static void Cup(RunningBrindle game)
    {
        var page = Open<LeagueTourneyFragmentScene>(game, MainMenuPage.Tourney);
        page.SetContentState(ContentState.Available);
        page.SetPlayersContentState(ContentState.Available);
        page.SetLeague(PlayerLeagueViewModelMapper.Default.Map(League(10, TimeSpan.FromHours(52.2), isParticipating: true)));
        page.SetTournament(Tournament(TimeSpan.FromHours(52.2)));
        // Scores fall by 40 a place, from 2310 down to 750 for place 40. Only places 1 to 3 have
        // an award in the list.
        page.SetTournamentPlayers([.. Enumerable.Range(0, 40).Select(static at => TournamentPlayerViewModelMapper.Default.Map(
            new($"{at}", "", s_names[at % 10], s_avatars[at % 10], s_countries[at % 10], at == 2, 2310 - at * 40, at + 1), s_awards, includeInventory: false))]);
    }

    public static void CupOnHome(RunningBrindle game)
    {
        var page = game.Scene<HomeFragmentScene>();
        // Waits until the card has loaded, so that loading doesn't overwrite the cup set next.
        // Single throws unless the page has exactly one such card.
        game.Host.Until(() => !page.Object.GetInChildren<TournamentCardView>().Single().IsLoading);
        page.SetTurneyInfo(Tournament(TimeSpan.FromHours(52.2)));
    }

    private static PlayerTournamentViewModel Tournament(TimeSpan timeLeft) =>
        new(false, "Mira", 4, 1280, "Emerald Cup", WallClock.UtcNow + timeLeft, IsPlayerParticipating: true);

    /// <summary>What the page is told counts only once it knows that no server answers.</summary>
    private static T Open<T>(RunningBrindle game, MainMenuPage page) where T : SceneController
    {
        BrindleScreens.OpenHome(game, chips: 12_450);
        BrindleNavigator.Instance.OpenMainMenu(page, withStartNewGameOption: false);
        game.Host.Run(2);
        // The scene is looked up only after two seconds, when the menu has had time to bring the
        // page. The wait then ends as soon as one stub in it is active.
        var scene = game.Scene<T>();
        game.Host.Until(() => scene.Object.GetInChildren<StubView>().Any(static stub => stub.Object.IsActiveInHierarchy));
        return scene;
    }

    private static void Show(RunningBrindle game, int players, TimeSpan timeLeft, bool isParticipating)
    {
        var page = Open<LeagueFragmentScene>(game, MainMenuPage.League);
        var league = League(players, timeLeft, isParticipating);
        page.SetContentState(ContentState.Available);
        // With no players only the list turns Empty; the page around it stays Available.
        page.SetPlayersContentState(players > 0 ? ContentState.Available : ContentState.Empty);
        page.SetPlayerLeague(PlayerLeagueViewModelMapper.Default.Map(league));
        page.SetLeaguePlayers(LeagueRecyclerItemModelMapper.Default.Map(league.Members, s_awards));
        // The overview gets all leagues together with the player's own, and the scroll below goes
        // to that league's index at once, without an animation a picture could catch halfway.
        page.SetLeaguesOverview(PlayerLeagueOverviewViewModelMapper.Default.Map(new LeaguesModel().GetLeagues(), league));
        page.ScrollToPlayerLeague(league.League.Index, smoothScroll: false);
        page.SetNotInLeagueIndicatorVisible(!isParticipating);
    }

    private static PlayerLeagueInfo League(int players, TimeSpan timeLeft, bool isParticipating)
    {
        // Takes the fourth league, so the model must hold at least four.
        var league = new LeaguesModel().GetLeagues()[3];
        // Scores fall by 30 a place from 640, so 20 players end at 70 and more than 22 would go
        // below zero. Up is tested first, then Safe: with 20 players places 1 to 3 are Up, 4 to 18
        // Safe, 19 and 20 Down. With fewer than five players Up wins over Down.
        var members = Enumerable.Range(0, players).Select(at => new LeaguePlayer(
            $"{at}", "", s_names[at % 10], s_avatars[at % 10], s_countries[at % 10], at == 2, 640 - at * 30, at + 1,
            at < 3 ? LeagueZone.Up : at < players - 2 ? LeagueZone.Safe : LeagueZone.Down)).ToList();
        // The player's own entry is searched in the members. It is missing when there are fewer
        // than three, as in NotJoined, which has none.
        return new(
            new(league.Id, "", league.Index, league.Tier, league.Division, WallClock.UtcNow, WallClock.UtcNow + timeLeft, 0, 20, 0.2f, 0.2f, isParticipating, s_awards),
            members.Find(static member => member.IsMe),
            members);
    }

    /// <summary>
    /// An award for a single place, so the range begins and ends with it.
    /// </summary>
    private static Award Chips(int place, int amount) => new(new(place, place), [new(null, ScoreType.None, CurrencyId.Chips, amount)]);
}
