/*
 * Shows the player's own profile page, the profile editor, and single cards laid out over the home
 * page. OpenPage goes through PageUnsigned and then sets profile and statistics; EditorLinked and
 * EditorUnsaved go on from Editor. Presenters stay attached here, so these screens wait half a
 * second after opening before they change anything, which lets the scene's own start come first.
 * Cards needs no profile scene, as it builds its views directly on the home page.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Core.Environment;

namespace Kestrova.Gallery;

/// <summary>What is said about the player himself. No server is there, so the pages are told what it would say.</summary>
internal static class ProfileScreens
{
    public static void Page(RunningBrindle game) => OpenPage(game, "Mira");

    public static void PageBelow(RunningBrindle game)
    {
        OpenPage(game, "Maximiliane von Hohenstein-Abc");
        // A positive y moves the content up, here by 1100, so that the lower part of the page
        // comes into view. The first scroll area found must be the page's own.
        game.Scene<MyProfileFragmentScene>().Object.GetInChildren<ScrollRectEx>().First().Content.AnchoredPosition = new(0, 1100);
    }

    public static void PageUnsigned(RunningBrindle game)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Profile, withStartNewGameOption: false);
        // Opening the menu doesn't mean that the page is already active, so this waits for the
        // switch.
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Profile);
    }

    public static void Editor(RunningBrindle game)
    {
        game.UntilHome();
        // The editor needs a row for this player, so it is added before the scene opens. If the
        // row is already there, the insert changes nothing.
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        BrindleNavigator.Instance.OpenProfileEditor();
        game.UntilOpen(EditMyProfileScene.Endpoint);
        // The scene can be open before its avatars are there, so this waits for the first active
        // one.
        game.Host.Until(() => game.Scene<EditMyProfileScene>().Object.GetInChildren<SelectableAvatarView>().Any(static view => view.IsActiveAndEnabled));
    }

    public static void EditorLinked(RunningBrindle game)
    {
        Editor(game);
        game.Host.Run(0.5f);
        game.Scene<EditMyProfileScene>().SetFacebookLinked(true);
        game.Scene<EditMyProfileScene>().SetSaving(true);
    }

    public static void EditorUnsaved(RunningBrindle game)
    {
        Editor(game);
        game.Host.Run(0.5f);
        var scene = game.Scene<EditMyProfileScene>();
        // The order matters: the new name leaves an unsaved change, and so going back brings up
        // the message box instead of leaving. Both calls go to the presenter, which must therefore
        // still be attached.
        scene.Presenter.OnEndEditUserName("Nora");
        scene.Presenter.OnBtnBackClick();
        game.UntilOpen(MessageBoxDialogScene.Endpoint);
    }

    /// <summary>The cards and rows that lists may use, one below the other.</summary>
    public static void Cards(RunningBrindle game)
    {
        game.UntilHome();
        var page = game.Scene<HomeFragmentScene>().Object;
        // Built first, so that it covers the home page and lies behind the cards. It also catches
        // the pointer, which keeps input from the page below.
        Kit.Surface(page, Palette.Card, 0).CatchesPointer = true;

        var card = StaticProfileCardView.Build(page);
        // The card sits at 420 above the middle, the league item stays where it is built, and the
        // rows follow at -160 and -320.
        card.Transform.AnchoredPosition = new(0, 420);
        card.SetUserName("Maximiliane von Hohenzollern");
        card.SetRegistrationDate("14.03.2026");
        card.SetCountry(CountryImagePathMapper.Default.Map("de"));
        card.SetLeagueIcon(DivisionImagePathMapper.Default.Map(DivisionType.Ruby));
        card.SetLeagueTier(2);
        // Won and lost must add up to the games played: 731 + 517 = 1248.
        StatisticsOverviewViewBinder.Default.Bind(
            card.StatisticsOverview, new(StatisticsVariant.Overview, "", 1248, 731, 517, 0, 0, 0, 0, new(TimeSpan.Zero)));

        var league = LeagueItemView.Build(page);
        league.SetLeagueName("Ruby 2");
        league.SetLeagueIcon(DivisionImagePathMapper.Default.Map(DivisionType.Ruby));
        league.SetPrizePool("12,500");
        league.SetIndicatorIsMe(false);

        for (var place = 1; place <= 2; place++)
        {
            var row = LeaderboardPlayerItemView.Build(page);
            row.Transform.AnchoredPosition = new(0, -160 * place);
            row.SetPositionText($"{place}");
            row.SetName("Maximiliane von Hohenzollern");
            row.SetScoreText("1,234,567");
            row.SetAvatar(AvatarImagePathMapper.Default.Map("owl"));
            row.SetCountry(CountryImagePathMapper.Default.Map("de"));
            // Only the second row is marked as the player's own, so both looks can be compared.
            row.SetIsMe(place == 2);
        }
    }

    private static void OpenPage(RunningBrindle game, string name)
    {
        PageUnsigned(game);
        game.Host.Run(0.5f);
        var page = game.Scene<MyProfileFragmentScene>();
        // Serves for both dates of the profile and for the text made from them. UTC is given so
        // that the day doesn't hang on the local time zone here.
        var registeredAt = new DateTime(2026, 3, 14, 0, 0, 0, DateTimeKind.Utc);
        page.SetPlayerProfile(new("", "", true, name, AvatarImagePathMapper.Default.Map("fox"), CountryImagePathMapper.Default.Map("it"),
            registeredAt, registeredAt, null, RegistractionDateLocalizedTextMapper.Default.Map(registeredAt)));
        // The three games add up to the overall row, 842 + 300 + 106 = 1248 played and 512 + 170 +
        // 49 = 731 won, so they have to be changed together.
        page.SetGameStatistics(
        [
            Played(GameStatisticsType.Overall, 1248, 731),
            Played(GameStatisticsType.AllFives, 842, 512),
            Played(GameStatisticsType.Draw, 300, 170),
            Played(GameStatisticsType.Block, 106, 49),
        ]);
    }

    /// <summary>
    /// Works out all other numbers from games and wins. For 1248 and 731 that gives 517 lost, then
    /// 4992, 2193 and their difference 2799, then 195,936, and 7488 minutes of play. Wins must not
    /// exceed games, or the lost count turns negative.
    /// </summary>
    private static GameStatisticsViewModel Played(GameStatisticsType type, int games, int won) => GameStatisticsViewModelMapper.Default.Map(
        new(type, games, won, games - won, games * 4, won * 3, games * 4 - won * 3, games * 157, TimeSpan.FromMinutes(games * 6)));
}
