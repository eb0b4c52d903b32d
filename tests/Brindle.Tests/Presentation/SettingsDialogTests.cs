/*
 * Drives the settings dialog, over the table and over the main menu, and checks that its switches,
 * choices, links and close button take effect and are remembered. Open brings the dialog up
 * through the navigator and waits until it can be used; OpenOverMenu does so on a new game. Taps
 * find their target by the localized text of a label in the topmost scene, so a test has to wait
 * for the expected scene before it taps. The last test leaves the dialog out and checks muted
 * players across a restart.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

public sealed class SettingsDialogTests
{
    [Fact]
    public void The_table_hides_at_once_what_is_switched_off_and_cannot_be_closed_from_there()
    {
        using var table = new TableGame();
        // Playable tiles show that the round has begun, so the info view has something to display.
        table.Until(() => table.PlayableDices.Any());
        table.Host.Run(1);
        var info = table.Find<GameInfoView>().Single().Object;
        // Without a visible label at the start, the check at the end would pass even if the
        // switches did nothing.
        Assert.Contains(info.GetInChildren<TextLabel>(), static label => label.Object.IsActiveInHierarchy);

        Open(table.Game, table.Scene, isCloseGameAvailable: false);
        ScrollDown(table.Game);
        // The search also yields inactive objects: Single demands that the button exists, and the
        // assertion that it is hidden.
        Assert.False(table.Game.Scene<SettingsDialogScene>().Object.GetInChildren<NegativeButton>().Single().Object.IsActiveInHierarchy);
        // The switches are near the top of the list, so it is wheeled back up before they are
        // tapped.
        table.Host.Wheel(List(table.Game).Transform.WorldRect.Center, 3).Run(1);
        foreach (var text in (StringId[])[StringId.SettingsGameNameButton, StringId.SettingsRoundNumberButton, StringId.SettingsBoneyardCountButton])
            Tap(table.Game, text);

        // The dialog is still open here, so the labels behind it must have gone without a return
        // to the table.
        Assert.DoesNotContain(info.GetInChildren<TextLabel>(), static label => label.Object.IsActiveInHierarchy);
        Assert.Empty(table.Game.Faults);
    }

    [Fact]
    public void Every_switch_flips_and_is_remembered()
    {
        using var game = OpenOverMenu();
        var switches = game.Scene<SettingsDialogScene>().Object.GetInChildren<SettingsSwitchItemView>().ToList();
        // ConvertAll reads the states now. A lazy Select would read them only at the comparison,
        // after the flip.
        var before = switches.ConvertAll(static row => row.IsSelected);

        // Calls the listeners directly, so rows outside the visible part of the list need no
        // scrolling.
        switches.ForEach(static row => row.OnClickListener!(row));
        game.Host.Press(Key.Escape);
        game.UntilHome();
        // Opens the dialog anew, so the states compared come from what was remembered and not from
        // the rows just flipped.
        Open(game, game.Scene<MainMenuScene>(), isCloseGameAvailable: true);

        var after = game.Scene<SettingsDialogScene>().Object.GetInChildren<SettingsSwitchItemView>().Select(static row => row.IsSelected);
        // Two empty lists would be equal too, so there must be at least one switch.
        Assert.NotEmpty(switches);
        Assert.Equal(before.Select(static isOn => !isOn), after);
    }

    [Fact]
    public void Whom_to_play_changes_only_when_the_choice_is_confirmed()
    {
        using var game = OpenOverMenu();
        // Offline is picked and then abandoned with Escape, so the earlier mode must remain.
        Choose(Key.Escape);
        Assert.Equal(OnlineGameMode.OnlineOffline, new BrindleSettingsModel().OnlineGameMode().Get().Value);

        Choose(confirm: null);
        Assert.Equal(OnlineGameMode.Offline, new BrindleSettingsModel().OnlineGameMode().Get().Value);
        Assert.Contains(Labels(), static label => label.Text == StringId.SettingsGameModeOffline.ToText());

        // Picks Offline and leaves by the given key, or by the OK button when the key is null.
        // Either way must lead back to the settings dialog.
        void Choose(Key? confirm)
        {
            Tap(game, StringId.SettingsGameModeButton);
            game.UntilOpen(ChoicesDialogScene.Endpoint).Host.Run(0.3f);
            Tap(game, StringId.SettingsGameModeOffline);
            if (confirm is { } key)
                game.Host.Press(key);
            else
                Tap(game, StringId.OkButton);
            game.UntilOpen(SettingsDialogScene.Endpoint).Host.Run(0.3f);
        }
    }

    [Fact]
    public void Everything_there_is_to_read_opens_and_leads_back()
    {
        using var game = OpenOverMenu();
        ScrollDown(game);
        foreach (var (text, endpoint) in ((StringId, string)[])[(StringId.GameRulesButton, InfoDialogScene.Endpoint), (StringId.AboutButton, AboutDialogScene.Endpoint)])
        {
            Tap(game, text);
            game.UntilOpen(endpoint).Host.Run(0.3f);
            // An empty label, or one with a brace such as "{0}" left in it, would mean a text that
            // is missing or was not filled in.
            Assert.DoesNotContain(Labels(), static label => label.Text.Length == 0 || label.Text.Contains('{', StringComparison.Ordinal));
            game.Host.Press(Key.Escape);
            game.UntilOpen(SettingsDialogScene.Endpoint).Host.Run(0.3f);
        }

        foreach (var link in (StringId[])[StringId.TermsOfServiceButton, StringId.PrivacyPolicyButton, StringId.ContactUsButton])
            Tap(game, link);
        // The order follows the taps: two web pages, then a mail address. Only the schemes are
        // compared, so the addresses themselves may change.
        Assert.Equal(["https", "https", "mailto"], game.Host.OpenedAddresses.Select(static address => new Uri(address).Scheme));

        // With no program to open a link, the game must show the address in a dialog of its own.
        game.Host.HasPrograms = false;
        Tap(game, StringId.PrivacyPolicyButton);
        game.UntilOpen(AddressDialogScene.Endpoint);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_game_closes_from_the_menu_once_the_player_has_agreed()
    {
        using var game = OpenOverMenu();
        ScrollDown(game);
        Ask();
        Tap(game, StringId.CancelButton);
        game.UntilOpen(SettingsDialogScene.Endpoint).Host.Run(0.3f);
        Assert.False(game.Host.HasQuit);

        Ask();
        Tap(game, StringId.CloseGameButton);
        // Quitting may take some frames after the tap, so it is waited for. After the cancelled
        // attempt above it must not have happened.
        game.Host.Until(() => game.Host.HasQuit);

        // The settings dialog and the question share the text of the close button. Waiting for the
        // message box makes sure that the next tap on that text meets the question.
        void Ask()
        {
            Tap(game, StringId.CloseGameButton);
            game.UntilOpen(MessageBoxDialogScene.Endpoint).Host.Run(0.3f);
        }
    }

    [Fact]
    public void Who_was_muted_stays_so_after_a_restart()
    {
        var folder = Directory.CreateTempSubdirectory("brindle-muted-").FullName;
        // The first game is disposed before the second opens the same folder, so the second knows
        // only what was stored there.
        using (new RunningBrindle(folder).UntilHome())
        {
            new ChatRepository().SetPlayerMuted("loud", muted: true);
            new ChatRepository().SetPlayerMuted("sorry", muted: true);
            new ChatRepository().SetPlayerMuted("sorry", muted: false);
        }

        // "sorry" was muted and released again, so its key must be gone and not merely be marked
        // as not muted.
        using (new RunningBrindle(folder).UntilHome())
            Assert.Equal(["loud"], new ChatRepository().GetMutedPlayers().Get().Keys);
        Directory.Delete(folder, recursive: true);
    }

    private static RunningBrindle OpenOverMenu()
    {
        var game = new RunningBrindle().UntilHome();
        Open(game, game.Scene<MainMenuScene>(), isCloseGameAvailable: true);
        return game;
    }

    private static void Open(RunningBrindle game, SceneController below, bool isCloseGameAvailable)
    {
        BrindleNavigator.Instance.OpenSettingsDialog(below, new(isCloseGameAvailable));
        game.UntilOpen(SettingsDialogScene.Endpoint).Host.Run(0.3f);
    }

    private static ScrollRectEx List(RunningBrindle game) => game.Scene<SettingsDialogScene>().Object.GetInChildren<ScrollRectEx>().Single();

    /// <summary>
    /// A negative wheel value moves towards the end of the list; 40 steps are meant to reach it
    /// from the top.
    /// </summary>
    private static void ScrollDown(RunningBrindle game) => game.Host.Wheel(List(game).Transform.WorldRect.Center, -40).Run(1);

    /// <summary>
    /// Of several labels with this text the last in the hierarchy is tapped. Last throws if there
    /// is none, so a missing entry fails the test here.
    /// </summary>
    private static void Tap(RunningBrindle game, StringId text) => game.Host.Tap(Labels().Last(label => label.Text == text.ToText()));

    /// <summary>
    /// Looks only into the topmost scene, so labels of scenes beneath cannot be hit. The query is
    /// lazy and reads the scene when it is enumerated.
    /// </summary>
    private static IEnumerable<TextLabel> Labels() =>
        SceneManager.Instance.GetTopNode()!.Controller!.Object.GetInChildren<TextLabel>().Where(static label => label.Object.IsActiveInHierarchy);
}
