/*
 * Builds the settings dialog: a shaded backdrop, a card with two tabs, and a pager with an
 * application page and an account page. The factory given to the scene registry runs Build, which
 * fills the fields that the other part of the class binds to clicks and updates. Pages are added
 * in the order of the page indexes used there. The pager's height is not set while building; it
 * comes from FitPages, which SetBtnVibrationVisible calls.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class SettingsScene
{
    private const float Margin = 44;

    /// <summary>
    /// Null until Build has run, so the setters and BindView must not be used before it.
    /// </summary>
    private TouchView _closeArea = null!;
    private AbstractButton _btnClose = null!;
    private MenuTabButton _btnApplication = null!;
    private MenuTabButton _btnAccount = null!;
    private ViewPager _viewPager = null!;

    private SettingsSwitchItemView _switchSounds = null!;
    private SettingsSwitchItemView _switchMusic = null!;
    private SettingsSwitchItemView _switchVibration = null!;
    private SettingsSwitchItemView _switchEcoMode = null!;
    private SettingsChoiceItemView _btnLanguage = null!;
    private AbstractButton _btnRules = null!;
    private AbstractButton _btnContactUs = null!;
    private AbstractButton _btnAbout = null!;
    private AbstractButton _btnTermsOfService = null!;
    private AbstractButton _btnPrivacyPolicy = null!;

    private UserCardView _userCard = null!;
    private AbstractButton _btnSignInWithFacebook = null!;
    private AbstractButton _btnSignInWithGoogle = null!;
    private AbstractButton _btnDeleteAccount = null!;

    public static void Register() => SceneRegistry.Register<SettingsScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        var column = card.Get<ColumnLayout>()!;
        // The card's side padding is dropped so that the pages can reach its edges; the top
        // padding stays as it was.
        column.Padding = column.Padding with { Left = 0, Right = 0, Bottom = 28 };
        Kit.DialogTitle(card, StringId.SettingsTitle);

        var tabs = Kit.TabsHeader(card);
        // With no side padding left on the card, the tabs keep their distance by being narrower: 2
        // * 44 = 88 less than the dialog.
        tabs.Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth - 2 * Margin, 112);
        _btnApplication = Kit.SegmentTab(tabs, StringId.SettingsApplicationPageTitle);
        _btnAccount = Kit.SegmentTab(tabs, StringId.SettingsAccountPageTitle);

        _viewPager = Kit.Pager(card);
        // Added without a size, so that FitPages finds an element to write the height to.
        _viewPager.Object.Add<LayoutElement>();
        // The application page has to come first and the account page second, because the scene
        // scrolls to them as pages 0 and 1.
        BuildApplicationPage(new SceneObject("Application", _viewPager.Content.Object));
        BuildAccountPage(new SceneObject("Account", _viewPager.Content.Object));

        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>As high as the rows of the first page, which is the longer one.</summary>
    private void FitPages()
    {
        // The vibration switch serves to reach its page, whose children are the rows. Hidden rows
        // don't count: of the ten built, nine remain without vibration, which gives 9 *
        // Kit.RowHeight. Any other child added to that page would count as a row too.
        var rows = _switchVibration.Object.Parent!.Children.Count(static row => row.IsActive);
        _viewPager.Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth, rows * Kit.RowHeight);
    }

    /// <summary>
    /// Rows appear in the order in which they are created here.
    /// </summary>
    private void BuildApplicationPage(SceneObject page)
    {
        page.Add<ColumnLayout>();
        _switchSounds = Kit.SwitchRow(page, StringId.SoundsButton, Icons.Sound);
        _switchMusic = Kit.SwitchRow(page, StringId.MusicButton, Icons.Music);
        _switchVibration = Kit.SwitchRow(page, StringId.VibrationButton, Icons.Vibration);
        _switchEcoMode = Kit.SwitchRow(page, StringId.EcoModeButton, Icons.Eco);
        _btnLanguage = Kit.ValueRow(page, StringId.LanguageButton, Icons.Language, valueWidth: 160);
        _btnRules = Kit.ChoiceRow(page, StringId.GameRulesButton, Icons.Help);
        _btnContactUs = Kit.ChoiceRow(page, StringId.ContactUsButton, Icons.Mail);
        _btnAbout = Kit.ChoiceRow(page, StringId.AboutButton, Icons.Info);
        _btnTermsOfService = Kit.ChoiceRow(page, StringId.TermsOfServiceButton, Icons.Document);
        _btnPrivacyPolicy = Kit.ChoiceRow(page, StringId.PrivacyPolicyButton, Icons.Shield);
    }

    private void BuildAccountPage(SceneObject page)
    {
        page.Add<ColumnLayout>(static column => (column.Padding, column.Spacing) = (new(Margin, 8, Margin, 20), 36));
        _userCard = Kit.UserCard(page, StringId.LogoutButton, StringId.DataSafeMessage, StringId.DataLostMessage, StringId.LoginMessage);
        _btnSignInWithGoogle = Kit.PrimaryButton(page, StringId.LoginGoogleButton);
        _btnSignInWithFacebook = Kit.SecondaryButton(page, StringId.LoginFacebookButton);
        // An empty element that takes the spare height, which keeps the delete button at the
        // bottom, away from the sign-in buttons.
        new SceneObject("Space", page).Add<LayoutElement>(static element => element.Flexible = Vector2.One);
        _btnDeleteAccount = Kit.DangerButton(page, StringId.DeleteAccountButton, Icons.Trash);
        // Starts with the guest look until the presenter says otherwise. It must stay behind the
        // creation of the card and both sign-in buttons, which it switches.
        SetUserGuest(true);
    }
}
