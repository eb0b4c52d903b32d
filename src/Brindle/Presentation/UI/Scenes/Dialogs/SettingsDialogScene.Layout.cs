/*
 * Builds the settings dialog in code: a shaded background, a card with a title, and a scrolling
 * list of three groups of rows with the close-game button at its end. Register ties Build to the
 * scene type, and Build fills the control fields that the rest of the class binds and updates.
 * Each group is a Section, a column of its own that BuildGame, BuildTable or BuildLinks fills from
 * top to bottom. Rows therefore appear in the order of the calls, not in that of the fields.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class SettingsDialogScene
{
    /// <summary>Ends within a row, which tells that there are more.</summary>
    private const float ListHeight = 10.2f * Kit.RowHeight;
    /// <summary>
    /// Room for the current value in the rows that show one, game mode and language.
    /// </summary>
    private const float ValueWidth = 360;

    /// <summary>
    /// Fields down to the close-game button are null until Build has run, so nothing may bind or
    /// set them earlier; null! merely quiets the compiler.
    /// </summary>
    private TouchView _closeArea = null!;
    private AbstractButton _btnClose = null!;
    private SettingsSwitchItemView _btnEcoMode = null!;
    private SettingsSwitchItemView _btnMusic = null!;
    private SettingsSwitchItemView _btnSounds = null!;
    private SettingsSwitchItemView _btnVibration = null!;
    private SettingsSwitchItemView _btnShowMatchingTiles = null!;
    private SettingsSwitchItemView _btnShowScoringHints = null!;
    private SettingsSwitchItemView _btnShowActionHints = null!;
    private SettingsSwitchItemView _btnShowPins = null!;
    private SettingsSwitchItemView _btnHighlightSpinner = null!;
    private SettingsSwitchItemView _btnShowBoneyardCount = null!;
    private SettingsSwitchItemView _btnShowRoundNumber = null!;
    private SettingsSwitchItemView _btnShowGameName = null!;
    private SettingsChoiceItemView _btnGameMode = null!;
    private SettingsChoiceItemView _btnLanguage = null!;
    private SettingsChoiceItemView _btnRules = null!;
    private SettingsChoiceItemView _btnContactUs = null!;
    private SettingsChoiceItemView _btnMenuAbout = null!;
    private SettingsChoiceItemView _btnTermsOfUse = null!;
    private SettingsChoiceItemView _btnPrivacyPolicy = null!;
    private NegativeButton _btnCloseGame = null!;

    /// <summary>
    /// The lambda is static and captures nothing: it works on the scene instance it is given, so
    /// one registration serves each new dialog.
    /// </summary>
    public static void Register() => SceneRegistry.Register<SettingsDialogScene>(static scene => scene.Build());

    private void Build()
    {
        // The shade is kept as a touch area, because touching beside the card closes the dialog.
        // It is made before the card so that the card comes after it among the children.
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        var column = card.Get<ColumnLayout>()!;
        // Side padding is dropped because the list is as wide as the dialog and would not fit
        // between margins. The with expression leaves the top padding as the kit set it.
        column.Padding = column.Padding with { Left = 0, Right = 0, Bottom = 28 };
        Kit.DialogTitle(card, StringId.SettingsTitle);

        var list = Kit.Scroll(card, spacing: 12, width: Kit.DialogWidth);
        // The layout is told a fixed height, so the card does not grow with the number of rows;
        // what exceeds it is reached by scrolling.
        list.Object.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth, ListHeight));
        list.Content.Object.Get<ColumnLayout>()!.Padding = new(0, 0, 0, 32);
        // The first group has no heading of its own and follows the dialog title directly. The
        // other two get a Heading just before their Section, since the column stacks children in
        // the order they are made.
        BuildGame(Section(list.Content.Object));
        Heading(list.Content.Object, StringId.SettingsTableTitle);
        BuildTable(Section(list.Content.Object));
        Heading(list.Content.Object, StringId.InfoButton);
        BuildLinks(Section(list.Content.Object));
        // Added to the list and not to the card, so it scrolls with the rows and is found after
        // the links.
        _btnCloseGame = Kit.DangerButton(list.Content.Object, StringId.CloseGameButton);

        // This one belongs to the card, outside the scrolling list, and stays in reach wherever
        // the list stands.
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>
    /// Four switches come first, then two rows that also show what is chosen now; those two need
    /// ValueWidth, the switches do not.
    /// </summary>
    private void BuildGame(SceneObject rows)
    {
        _btnSounds = Kit.SwitchRow(rows, StringId.SoundsButton, Icons.Sound);
        _btnMusic = Kit.SwitchRow(rows, StringId.MusicButton, Icons.Music);
        _btnVibration = Kit.SwitchRow(rows, StringId.VibrationButton, Icons.Vibration);
        _btnEcoMode = Kit.SwitchRow(rows, StringId.EcoModeButton, Icons.Eco);
        _btnGameMode = Kit.ValueRow(rows, StringId.SettingsGameModeButton, Icons.People, ValueWidth);
        _btnLanguage = Kit.ValueRow(rows, StringId.LanguageButton, Icons.Language, ValueWidth);
    }

    /// <summary>
    /// What the table shows during play. A new switch needs a row here, a field, a setter and a
    /// listener in BindView, or it will be drawn without doing anything.
    /// </summary>
    private void BuildTable(SceneObject rows)
    {
        _btnShowMatchingTiles = Kit.SwitchRow(rows, StringId.SettingsMatchingTilesButton, Icons.Check);
        _btnShowPins = Kit.SwitchRow(rows, StringId.SettingsPinsButton, Icons.Help);
        _btnShowScoringHints = Kit.SwitchRow(rows, StringId.SettingsScoringHintsButton, Icons.Star);
        _btnShowActionHints = Kit.SwitchRow(rows, StringId.SettingsActionHintsButton, Icons.Bell);
        _btnHighlightSpinner = Kit.SwitchRow(rows, StringId.SettingsSpinnerButton, Icons.Lightbulb);
        _btnShowGameName = Kit.SwitchRow(rows, StringId.SettingsGameNameButton, Icons.Info);
        _btnShowRoundNumber = Kit.SwitchRow(rows, StringId.SettingsRoundNumberButton, Icons.Restart);
        _btnShowBoneyardCount = Kit.SwitchRow(rows, StringId.SettingsBoneyardCountButton, Icons.Tile);
    }

    /// <summary>
    /// Choice rows carry no current value: a click is all they report.
    /// </summary>
    private void BuildLinks(SceneObject rows)
    {
        _btnRules = Kit.ChoiceRow(rows, StringId.GameRulesButton, Icons.Help);
        _btnContactUs = Kit.ChoiceRow(rows, StringId.ContactUsButton, Icons.Mail);
        _btnMenuAbout = Kit.ChoiceRow(rows, StringId.AboutButton, Icons.Info);
        _btnTermsOfUse = Kit.ChoiceRow(rows, StringId.TermsOfServiceButton, Icons.Document);
        _btnPrivacyPolicy = Kit.ChoiceRow(rows, StringId.PrivacyPolicyButton, Icons.Shield);
    }

    /// <summary>
    /// Makes an empty column for one group and returns it for the caller to fill. It starts one row
    /// high, and ContentFitter adapts it to the rows added later, so a group needs no height worked
    /// out by hand.
    /// </summary>
    private static SceneObject Section(SceneObject list)
    {
        var rows = new SceneObject("Rows", list);
        rows.Transform.Size = new(Kit.DialogWidth, Kit.RowHeight);
        rows.Add<ColumnLayout>();
        rows.Add<ContentFitter>();
        return rows;
    }

    private static void Heading(SceneObject list, StringId text)
    {
        // The text sits in a place of its own because the list's column arranges its direct
        // children; the place takes 72 units of height, and the text is inset within it.
        var place = new SceneObject("Heading", list);
        place.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth, 72));
        Kit.Text(place, text, Kit.FontSize.Caption, FontFace.Medium, Palette.Primary, HorizontalAlign.Left).Transform.Fill(44, 12, 44);
    }
}
