/*
 * Builds a card with a title, five switch rows and a close button. The labels are plain strings
 * rather than StringId entries, so they are not translated. The rows are kept in fields, through
 * which the other half of the class sets and listens to them.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class InternalTestingDialogScene
{
    private AbstractButton _btnClose = null!;
    private SettingsSwitchItemView _switchAdsTestMode = null!;
    private SettingsSwitchItemView _loggingSwitch = null!;
    private SettingsSwitchItemView _switchSandboxMode = null!;
    private SettingsSwitchItemView _switchEasyMode = null!;
    private SettingsSwitchItemView _switchSandboxTournament = null!;

    public static void Register() => SceneRegistry.Register<InternalTestingDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, "Internal testing");
        // The rows get a column of their own, so the card's spacing does not come between them.
        var rows = new SceneObject("Rows", card);
        rows.Add<ColumnLayout>();
        rows.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth, -1));
        // The rows are as wide as the dialog, so the card's side padding has to go. The copy made
        // by "with" keeps the padding above and below.
        card.Get<ColumnLayout>()!.Padding = card.Get<ColumnLayout>()!.Padding with { Left = 0, Right = 0 };
        _switchAdsTestMode = Kit.SwitchRow(rows, "Ads for every player", Icons.Video);
        _loggingSwitch = Kit.SwitchRow(rows, "Logging", Icons.Document);
        _switchSandboxMode = Kit.SwitchRow(rows, "Sandbox mode", Icons.Settings);
        _switchEasyMode = Kit.SwitchRow(rows, "Easy mode", Icons.Star);
        _switchSandboxTournament = Kit.SwitchRow(rows, "Sandbox tournament", Icons.Trophy);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
