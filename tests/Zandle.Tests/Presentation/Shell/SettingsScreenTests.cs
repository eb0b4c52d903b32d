/*
 * Works the settings as a player would: SettingsOnScreen opens them over a game in English, taps
 * rows by their text and reads what is visible. Its reading methods look at the scene on top, so a
 * test has to wait with Until after a step that opens or closes one. Effects outside the window,
 * such as opened addresses, the clipboard and stored preferences, are read from the game and its
 * host.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Audio;
using Kestrova.Core.Eco;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Haptics;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public class SettingsScreenTests
{
    [Fact]
    public void A_switch_acts_at_once_and_shows_it()
    {
        using var settings = new SettingsOnScreen();
        var player = AudioSystem.Instance.GetAudioPlayer()!;

        settings.Tap(StringId.EcoModeButton);
        settings.Tap(StringId.MusicButton);

        Assert.True(EcoSystem.Instance.IsEcoModeEnabled);
        Assert.False(player.Object.Get<AudioSource>()!.Enabled);
        Assert.Equal([true, false, true], settings.Switches());
    }

    [Fact]
    public void There_is_a_switch_for_the_vibrator_where_there_is_one()
    {
        var still = HapticFeedback.Device;
        // The device is static, so it has to be in place before the settings open and be put back
        // whatever the test does. The using inside the try disposes the game before that happens.
        HapticFeedback.Device = new Vibrator();
        try
        {
            using var settings = new SettingsOnScreen();
            settings.Tap(StringId.VibrationButton);

            Assert.False(HapticFeedback.Device.IsEnabled);
            Assert.Equal(4, settings.Switches().Count());
            settings.Tap(StringId.PrivacyPolicyButton); // the last row has room as well
            Assert.Single(settings.Game.Host.OpenedAddresses);
        }
        finally
        {
            HapticFeedback.Device = still;
        }
    }

    [Fact]
    public void A_language_waits_for_the_next_start_unless_it_is_taken_back()
    {
        using var settings = new SettingsOnScreen();
        settings.Choose("Deutsch");
        // The choice and its warning show in German, while the title stays English because the
        // running game keeps its language.
        Assert.True(settings.Shows("[DE]") && settings.Shows(StringId.WarningRestartApplicationLanguageChangedDe.ToText()) && settings.Shows("Settings"));

        settings.Choose("English");
        Assert.True(settings.Shows("[EN]") && !settings.Shows(StringId.WarningRestartApplicationLanguageChangedDe.ToText()));
    }

    [Fact]
    public void Open_screens_follow_the_language()
    {
        using var settings = new SettingsOnScreen();
        // Sets the language past the dialog, so that it applies at once; one step is enough for
        // the labels on screen to change.
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.German);
        settings.Game.Host.Step();

        Assert.True(settings.Shows("Einstellungen") && settings.Shows("Sprache") && !settings.Shows("Language"));
    }

    [Fact]
    public void Escape_closes_what_lies_over_the_settings_but_not_themselves()
    {
        using var settings = new SettingsOnScreen();
        settings.Tap(StringId.LanguageButton);
        settings.Until("ChoicesDialog");
        // The card of the settings has an alpha of 0 while the choices lie over it.
        Assert.False(IsSeen(settings), "one card at a time");
        // The first Escape closes the choices. The second finds nothing above the settings and
        // must leave them open, which the run after the loop confirms by giving a closing scene
        // time to go.
        foreach (var _ in (string[])["the choices", "nothing"])
        {
            settings.Game.Host.Press(Key.Escape);
            settings.Until("Settings");
        }

        settings.Game.Host.Run(1);
        Assert.Equal("Settings", settings.Game.Top);
        Assert.True(IsSeen(settings));
        Assert.Empty(settings.Game.Faults);

        static bool IsSeen(SettingsOnScreen settings) => settings.Game.Scene<SettingsScene>().Object.GetInChildren<DialogLayer>()
            .First(static layer => layer.Kind == DialogLayer.Part.Card).Group.Alpha > 0;
    }

    [Fact]
    public void The_tutorials_cross_tapped_while_it_arrives_asks_a_question_that_can_be_seen()
    {
        using var settings = new SettingsOnScreen();
        settings.Tap(StringId.GameRulesButton);
        // Waits for the controller and not for the scene to be open on top, so that Escape falls
        // while the tutorial is still arriving.
        settings.Game.Host.Until(static () => SceneManager.Instance.FindNodeInHierarchy(static node => node.Endpoint == "Tutorial")?.Controller is not null);
        settings.Game.Host.Press(Key.Escape);
        settings.Until("MessageBoxDialog");

        var question = settings.Game.Scene<MessageBoxDialogScene>();
        Assert.True(question.SceneRenderer!.Enabled);
        Assert.True(question.Object.GetInChildren<DialogLayer>().First(static layer => layer.Kind == DialogLayer.Part.Shade).Group.Alpha > 0, "the shade of the settings is out of sight");
        settings.Tap(StringId.SkipButton);
        settings.Until("Settings");
    }

    [Fact]
    public void The_rules_open_over_the_settings_and_lead_back_to_them()
    {
        using var settings = new SettingsOnScreen();
        settings.Tap(StringId.GameRulesButton);
        settings.Until("Tutorial");
        settings.Game.Host.Press(Key.Escape);
        settings.Game.Host.Run(1);
        // Escape may close the rules straight away or ask first; both ways have to end at the
        // settings.
        if (settings.Game.Top == "MessageBoxDialog")
            settings.Tap(StringId.SkipButton);

        settings.Until("Settings");
        Assert.Empty(settings.Game.Faults);
    }

    [Fact]
    public void Links_open_in_the_system()
    {
        using var settings = new SettingsOnScreen();
        foreach (var link in (StringId[])[StringId.TermsOfServiceButton, StringId.PrivacyPolicyButton, StringId.ContactUsButton])
            settings.Tap(link);

        Assert.Equal(["https", "https", "mailto"], settings.Game.Host.OpenedAddresses.Select(static address => new Uri(address).Scheme));
    }

    [Theory]
    [InlineData(StringId.TermsOfServiceButton, "https://kestrova.example/terms")]
    [InlineData(StringId.ContactUsButton, "support@kestrova.example")]
    public void An_address_that_nothing_opens_can_be_copied(StringId link, string address)
    {
        using var settings = new SettingsOnScreen();
        // With no program to open it, a tapped link leads to a dialog that shows the address, for
        // mail without its scheme.
        settings.Game.Host.HasPrograms = false;
        settings.Tap(link);
        settings.Until("AddressDialog");
        Assert.True(settings.Shows(address));

        settings.Tap(StringId.CopyAddressButton);
        Assert.Equal(address, settings.Game.Host.Clipboard);
        settings.Game.Host.Press(Key.Escape);
        settings.Until("Settings");
        Assert.Empty(settings.Game.Faults);
    }

    [Fact]
    public void Tapping_the_name_seven_times_opens_the_switches_for_testing()
    {
        using var settings = new SettingsOnScreen();
        settings.Tap(StringId.AboutButton);
        settings.Until("AboutDialog");
        // The label is looked up once and tapped seven times in place, since the seventh tap
        // brings another scene on top.
        var name = settings.Labels().First(static label => label.Text == "Zandle");
        for (var i = 0; i < 7; i++)
            settings.Game.Host.Tap(name);

        settings.Until("InternalTestingDialog");
        settings.TapText("Easy mode");
        Assert.True(settings.Game.Prefs.GameEasyMode);
    }

    [Fact]
    public void One_switch_lets_ads_and_attribution_log_together()
    {
        using var settings = new SettingsOnScreen();
        // The repository is a new instance, yet it sees what the switch changes, so the setting
        // does not live in the instance.
        var (ads, attribution) = (settings.Game.Application.GetInteractorsFactory().CreateAdsModel(), new AppsflyerRepository());
        // The two start out different, and the row stands on. The first tap therefore turns both
        // off and the second both on, so from then on they agree.
        ads.SetAdLoggingEnabled(false);
        attribution.IsLoggingEnabled = true;
        ZandleNavigator.Instance.OpenInternalTestingDialog(settings.Game.Scene<SettingsScene>());
        settings.Until("InternalTestingDialog");
        Assert.Equal([false, true, false, false, false], settings.Switches());

        settings.TapText("Logging");
        Assert.Equal((false, false), (ads.IsAdLoggingEnabled(), attribution.IsLoggingEnabled));
        settings.TapText("Logging");
        Assert.Equal((true, true), (ads.IsAdLoggingEnabled(), attribution.IsLoggingEnabled));
    }

    [Fact]
    public void Who_deletes_the_account_goes_on_as_somebody_new()
    {
        using var settings = new SettingsOnScreen();
        var user = settings.UserId();
        settings.Game.Prefs.BestScore = 500;
        // The delete button is on the account page, which needs time to come in before it can be
        // tapped.
        settings.Tap(StringId.SettingsAccountPageTitle);
        settings.Game.Host.Run(1);
        settings.Tap(StringId.DeleteAccountButton);
        settings.Until("MessageBoxDialog");
        settings.Tap(StringId.DeleteButton);
        settings.Game.Host.Until(() => settings.Shows(StringId.DeleteAccountCompletedMessage.ToText()));

        // The id may be empty between the two accounts, so a mere difference from the old one
        // would end the wait too early.
        settings.Game.Host.Until(() => settings.UserId().Length > 0 && settings.UserId() != user);
        Assert.Equal(0, settings.Game.Prefs.BestScore);
        Assert.Empty(settings.Game.Faults);
    }

    /// <summary>
    /// Reports itself as present, which is what brings a fourth switch to the settings; Play does
    /// nothing.
    /// </summary>
    private sealed class Vibrator : IHapticDevice
    {
        public bool IsPresent => true;

        public bool IsEnabled { get; set; }

        public void Play(HapticKind kind)
        {
        }
    }
}
