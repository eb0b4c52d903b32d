using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class SettingsDialogScene
{
    private TouchView _closeArea = null!;
    private AbstractButton _btnClose = null!;
    private SettingsSwitchItemView _switchSounds = null!;
    private SettingsSwitchItemView _switchMusic = null!;
    private SettingsSwitchItemView _switchMatchingTiles = null!;
    private SettingsSwitchItemView _switchPins = null!;
    private SettingsSwitchItemView _switchScoringHints = null!;
    private SettingsSwitchItemView _switchActionHints = null!;
    private SettingsSwitchItemView _switchSpinner = null!;

    public static void Register() => SceneRegistry.Register<SettingsDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        var column = card.Get<ColumnLayout>()!;
        column.Padding = column.Padding with { Left = 0, Right = 0, Bottom = 28 };
        Kit.DialogTitle(card, StringId.SettingsTitle);

        var rows = new SceneObject("Rows", card);
        rows.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth, 7 * Kit.RowHeight));
        rows.Add<ColumnLayout>();
        _switchSounds = Kit.SwitchRow(rows, StringId.SoundsButton, Icons.Sound);
        _switchMusic = Kit.SwitchRow(rows, StringId.MusicButton, Icons.Music);
        _switchMatchingTiles = Kit.SwitchRow(rows, StringId.SettingsMatchingTilesButton, Icons.Check);
        _switchPins = Kit.SwitchRow(rows, StringId.SettingsPinsButton, Icons.Help);
        _switchScoringHints = Kit.SwitchRow(rows, StringId.SettingsScoringHintsButton, Icons.Star);
        _switchActionHints = Kit.SwitchRow(rows, StringId.SettingsActionHintsButton, Icons.Info);
        _switchSpinner = Kit.SwitchRow(rows, StringId.SettingsSpinnerButton, Icons.Lightbulb);

        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
