/*
 * Builds the reward card with a title, a gift and the claim button. The gift is built by
 * FreeHintsDialogScene.Gift, so a change there shows here too, and the label it returns is the one
 * SetAmount fills.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class AppTrackingRewardDialogScene
{
    private TextLabel _amount = null!;
    private AbstractButton _btnClaim = null!;

    public static void Register() => SceneRegistry.Register<AppTrackingRewardDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.AppTrackingRewardDialogTitle);
        _amount = FreeHintsDialogScene.Gift(card);
        _btnClaim = Kit.PrimaryButton(card, StringId.ClaimButton);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
