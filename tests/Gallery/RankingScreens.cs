/*
 * Opens the leaderboard page and fills it with a made-up ranking for a day, a longer time or all
 * time. Open waits until the page shows its stub, the sign that no data will come, and only then
 * are the states, players and tournament set. Show does this for rankings with an end and awards;
 * AllTime changes the tab first, waits again and sets players alone. Empty stops after Open.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Engine;

namespace Kestrova.Gallery;

/// <summary>The rankings of the day, the month and all time. No server is there, so they are told who plays.</summary>
internal static class RankingScreens
{
    /// <summary>
    /// The three arrays share one index, at % 10, so they must stay equally long and in matching
    /// order. Entry 3 is the player himself, which puts him in place 4.
    /// </summary>
    private static readonly string[] s_names = ["Oskar", "Noor", "Jonas", "Mira", "Maximiliane von Hohenzollern", "Aoife", "Lucas", "Константин", "Kadri", "Zofia"];
    private static readonly string[] s_avatars = ["owl", "panda", "koala", "fox", "bear", "cat", "frog", "chick", "penguin", "rabbit"];
    private static readonly string[] s_countries = ["de", "gb", "dk", "it", "de", "ie", "fr", "ua", "se", "pl"];

    /// <summary>
    /// The last two awards cover ranges, places 4 to 5 and 6 to 20. From place 21 on nobody gets
    /// one.
    /// </summary>
    private static readonly List<Award> s_awards = [Chips(1, 1, 5000), Chips(2, 2, 3000), Chips(3, 3, 2000), Chips(4, 5, 1000), Chips(6, 20, 500)];

    public static void Empty(RunningBrindle game) => Open(game);

    /// <summary>
    /// The time left is 6 hours, 12 minutes and 30 seconds.
    /// </summary>
    public static void Daily(RunningBrindle game) => Show(game, 100, new(6, 12, 30), isParticipating: true);

    public static void NotJoined(RunningBrindle game) => Show(game, 100, TimeSpan.FromDays(12.3), isParticipating: false);

    /// <summary>Also after the end.</summary>
    public static void FewPlayers(RunningBrindle game) => Show(game, 2, TimeSpan.FromMinutes(-1), isParticipating: true);

    public static void AllTime(RunningBrindle game)
    {
        Open(game);
        // The ranking of all time must be the last tab. The new page starts loading after the tap,
        // so the wait for the stub is needed a second time.
        game.Host.Tap(game.Scene<LeaderboardFragmentScene>().Object.GetInChildren<TabButtonView>().Last()).Run(1);
        UntilNothingComes(game);
        // Null awards give a list without prizes, and no tournament is set, as this ranking has no
        // end.
        ShowPlayers(game.Scene<LeaderboardPageFragmentScene>(), 100, 1_234_567, awards: null, withMe: true);
    }

    private static void Open(RunningBrindle game)
    {
        BrindleScreens.OpenHome(game, chips: 12_450);
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Leaderboard, withStartNewGameOption: false);
        game.Host.Run(2);
        UntilNothingComes(game);
    }

    /// <summary>
    /// Looks at the first stub alone and looks the scene up anew at each check, so it follows a
    /// change of page. First throws if the page has no stub at all.
    /// </summary>
    private static void UntilNothingComes(RunningBrindle game) => game.Host.Until(
        () => game.Scene<LeaderboardPageFragmentScene>().Object.GetInChildren<StubView>().First().Object.IsActiveInHierarchy);

    private static void Show(RunningBrindle game, int players, TimeSpan timeLeft, bool isParticipating)
    {
        Open(game);
        var page = game.Scene<LeaderboardPageFragmentScene>();
        ShowPlayers(page, players, 2310, s_awards, isParticipating);
        page.SetPlayerTournament(new(false, "Mira", 4, 1280, "Daily", WallClock.UtcNow + timeLeft, isParticipating));
        page.SetNotInLeaderboardInidicatorVisible(!isParticipating);
    }

    /// <summary>
    /// The player's own row is at index 3, so it takes at least four players and withMe to show
    /// one.
    /// </summary>
    private static void ShowPlayers(LeaderboardPageFragmentScene page, int players, int best, List<Award>? awards, bool withMe)
    {
        page.SetContentState(ContentState.Available);
        page.SetPlayersContentState(ContentState.Available);
        // Scores fall steeply at first and then ever more slowly, and the cast drops the fraction.
        // From a best of 2310, index 10 gets 2310 / 1.9 = 1215 and index 99 gets 233, so no score
        // reaches zero.
        page.SetTournamentPlayers([.. Enumerable.Range(0, players).Select(at => TournamentPlayerViewModelMapper.Default.Map(
            new($"{at}", $"{at}", s_names[at % 10], s_avatars[at % 10], s_countries[at % 10], withMe && at == 3, (int)(best / (1 + at * 0.09)), at + 1),
            awards,
            includeInventory: false))]);
    }

    /// <summary>
    /// Both ends belong to the range, so a single place is given twice, as in 1, 1.
    /// </summary>
    private static Award Chips(int from, int to, int amount) => new(new(from, to), [new(null, ScoreType.None, CurrencyId.Chips, amount)]);
}
