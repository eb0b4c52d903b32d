/*
 * Shows the inbox dialog with a message of each kind, and the profile dialog of another player.
 * The two get their content in opposite ways: ShowMessage stores the message before the dialog
 * opens, so the dialog's own presenter finds it, while Profile opens the dialog first, detaches
 * the presenter and then calls the setters. ProfileEmpty stops after opening and shows what the
 * presenter makes of an unknown player.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Tests.Presentation;

namespace Kestrova.Gallery;

/// <summary>Messages and the profiles of others. No server is there, so the dialogs are told what to show.</summary>
internal static class PlayerScreens
{
    private const string LongText = "Deine Saison ist vorbei: Platz 2 von 30 in der Saphir-Liga. Die neue Saison hat schon angefangen, und alle beginnen wieder bei null.";

    /// <summary>
    /// The same item serves for every medal; League lists it twice to get two.
    /// </summary>
    private static readonly CatalogItem s_medal = new("medal", "Tournament of the month", "", "monthly-tournament-1", CatalogItemType.Achievement, CatalogItemClass.Award, "", 1, null);

    public static void Notification(RunningBrindle game) => ShowMessage(game, InboxMessageVariant.Notification, "Welcome back", "The new season has begun.");

    public static void Tournament(RunningBrindle game) => ShowMessage(
        game, InboxMessageVariant.Tournament, "Cup of the month", "You came in at place 1.", [s_medal], [new(CurrencyId.Chips, 5000), new(CurrencyId.Tickets, 10)]);

    /// <summary>
    /// The only message with a league, so the only one for which ShowMessage fills in both league
    /// arguments.
    /// </summary>
    public static void League(RunningBrindle game) => ShowMessage(
        game, InboxMessageVariant.League, "You have moved up", LongText, [s_medal, s_medal], [new(CurrencyId.Chips, 1_250_000), new(CurrencyId.Tickets, 10)], new("", 4, 2, DivisionType.Emerald));

    /// <summary>
    /// The currencies are passed by name because the items before them are left out and stay null.
    /// </summary>
    public static void Mission(RunningBrindle game) => ShowMessage(
        game, InboxMessageVariant.Mission, "Ten games in a day", "Well played!", currencies: [new(CurrencyId.Chips, 500)]);

    public static void Profile(RunningBrindle game)
    {
        var dialog = OpenProfile(game);
        dialog.Presenter.DetachView(); // it would say that nobody is known
        // Image paths are written out in full here, without the mappers that turn short keys into
        // paths.
        dialog.SetPlayerProfile(new("1", "1", false, "Maximiliane von Hohenzollern", "Avatars/owl", "Countries/de", new(2026, 3, 1), new(2026, 3, 1), LeagueViewModelMapper.Default.Map(new BaseLeagueInfo("", 5, 3, DivisionType.Emerald)), RegistractionDateLocalizedTextMapper.Default.Map(new(2026, 3, 1))));
        // Every type gets the same numbers, and they add up: 700 + 540 = 1240 and 2400 + 2000 =
        // 4400. A changed part needs a changed sum.
        dialog.SetGameStatistics([.. new[] { GameStatisticsType.Overall, GameStatisticsType.AllFives, GameStatisticsType.Draw, GameStatisticsType.Block }.Select(
            static type => GameStatisticsViewModelMapper.Default.Map(new(type, 1240, 700, 540, 4400, 2400, 2000, 128_400, TimeSpan.FromHours(51))))]);
        dialog.SetPlayerAchievementsState(ContentState.Available);
        // Six achievements that differ only in their amount, 1 to 6.
        dialog.SetPlayerAchievements([.. Enumerable.Range(1, 6).Select(static amount => new AchievementViewModel("", "Cup", "", "Awards/monthly-tournament-1", amount))]);
    }

    /// <summary>Whom nobody knows.</summary>
    public static void ProfileEmpty(RunningBrindle game) => OpenProfile(game);

    /// <summary>
    /// The extra second lets the presenter finish with the unknown id. Profile relies on this,
    /// since it detaches the presenter only afterwards.
    /// </summary>
    private static ProfileDialogScene OpenProfile(RunningBrindle game)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenPlayerProfileDialog("somebody");
        game.UntilOpen(ProfileDialogScene.Endpoint).Host.Run(1);
        return game.Scene<ProfileDialogScene>();
    }

    private static void ShowMessage(
        RunningBrindle game, InboxMessageVariant variant, string title, string text, List<CatalogItem>? items = null, List<CurrencyAmount>? currencies = null, BaseLeagueInfo? league = null)
    {
        game.UntilHome();
        // Must come before the dialog opens, which reads the stored messages. The two leagues go
        // together: without a league both are null, with one the message also carries the fixed
        // Emerald league with 3 and 1.
        InboxStorage.SaveMessages([new("1", title, text, 1, variant, null, items, currencies, null, league is null ? null : new("", 3, 1, DivisionType.Emerald), league)]);
        BrindleNavigator.Instance.OpenInboxDialog();
        game.UntilOpen(InboxDialogScene.Endpoint);
    }
}
