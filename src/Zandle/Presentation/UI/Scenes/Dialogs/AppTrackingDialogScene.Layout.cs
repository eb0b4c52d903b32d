/*
 * Builds the card that explains tracking: a title, three reasons in a column, a text with links
 * and the button to continue, popping in over a shade. The text gets its content later through
 * SetText. BindView attaches to _text and _btnAccept, so Build has to run before it.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class AppTrackingDialogScene
{
    private const float ReasonHeight = 76;

    private TextLinkButton _text = null!;
    private AbstractButton _btnAccept = null!;

    public static void Register() => SceneRegistry.Register<AppTrackingDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.AppTrackingDialogTitle);
        var reasons = new SceneObject("Reasons", card);
        reasons.Add<ColumnLayout>();
        AddReason(reasons, StringId.AppTrackingDialogReason1);
        AddReason(reasons, StringId.AppTrackingDialogReason2);
        AddReason(reasons, StringId.AppTrackingDialogReason3);
        _text = TextLinkButton.Build(card);
        _btnAccept = Kit.PrimaryButton(card, StringId.ContinueButton);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private static void AddReason(SceneObject parent, StringId text)
    {
        var row = new SceneObject("Reason", parent);
        // Every reason asks for the same size, the dialog's width less 160 and a height of 76,
        // however long its text is.
        row.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth - 160, ReasonHeight));
        Kit.Icon(row, Icons.Check, 48, Palette.Done).Transform.Place(new(0, 0.5f), 48, 48);
        // The inset of 80 keeps the text clear of the tick, which is 48 wide and sits at the row's
        // left edge.
        Kit.Text(row, text, align: HorizontalAlign.Left).Transform.Fill(80);
    }
}
