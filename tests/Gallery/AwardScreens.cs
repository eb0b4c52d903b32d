/*
 * Brings a running game to the achievements page in three states for the gallery's pictures. For
 * the full page, rows are written to the database before Open navigates, so the page can find them
 * as it loads; the empty one navigates first and then has its content state set by hand. The
 * single award is the full page plus one tap. Item texts follow the active language, so that has
 * to be set before these methods run.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Core.Localizations;

namespace Kestrova.Gallery;

/// <summary>The player's achievements: many, none, and one of them alone.</summary>
internal static class AwardScreens
{
    /// <summary>
    /// Picture goes into both the catalogue row and the inventory row, which ties the amount to its
    /// item. The amounts reach from 1 to 1234, so counters with one, two and four digits are seen.
    /// </summary>
    private static readonly (string Picture, int Amount)[] s_earned =
    [
        ("season-tournament-1", 1), ("league-tournament-2", 3), ("daily-tournament-3", 12), ("firstWin", 1), ("allRounder", 1), ("tenWins", 14),
        ("roundMaster", 7), ("pointsHunter", 1), ("longEvenings", 2), ("regularGuest", 1), ("tableMaster", 1), ("monthly-tournament-1", 1),
        ("weekly-tournament-2", 1234),
    ];

    public static void Achievements(RunningBrindle game)
    {
        BrindleScreens.OpenHome(game, chips: 12_450);
        foreach (var (picture, amount) in s_earned)
        {
            CommonDatabase.CatalogItems.InsertCatalogItem(new(picture, "achievement", "award", picture, Name, Description, "", 0));
            CommonDatabase.PlayersInventory.InsertPlayerInventory(new PlayerInventoryEntry(picture, ClientData.PlayerId, amount));
        }

        Open(game);
    }

    /// <summary>Does not wait until the server has been given up.</summary>
    public static void NoAchievements(RunningBrindle game)
    {
        Open(game.UntilHome());
        game.Scene<AchievementsFragmentScene>().SetContentState(ContentState.Empty);
    }

    public static void OneAchievement(RunningBrindle game)
    {
        Achievements(game);
        // Taps whichever award comes first in the scene's tree; First throws if the page holds no
        // item.
        game.Host.Tap(game.Scene<AchievementsFragmentScene>().Object.GetInChildren<AchievementItemView>().First());
        game.UntilOpen(AchievementDialogScene.Endpoint);
    }

    private static string Name => IsGerman ? "Ligasaison" : IsRussian ? "Сезон лиги" : "League season";

    private static string Description => IsGerman ? "Platz 1" : IsRussian ? "1-е место" : "Place 1";

    private static bool IsGerman => LocalizationSystem.Instance.ActiveLocalization.Language == SystemLanguage.German;

    private static bool IsRussian => LocalizationSystem.Instance.ActiveLocalization.Language == SystemLanguage.Russian;

    private static void Open(RunningBrindle game)
    {
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Achievements, withStartNewGameOption: false);
        // ActivePage tells that the menu has switched; the half second after it gives the content
        // time to appear before a caller taps or overrides it.
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Achievements);
        game.Host.Run(0.5f);
    }
}
