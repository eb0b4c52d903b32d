/*
 * Builds the card that shows a single achievement: its picture with rays, a title, a description
 * and a close button over a shade. The texts are created empty and the picture without an image,
 * for SetAchievement to fill.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class AchievementDialogScene
{
    private const float AwardSize = 380;
    private const float RaysSize = 560;

    private TouchView _dimTouch = null!;
    private AbstractButton _btnClose = null!;
    private TextLabel _title = null!;
    private TextLabel _description = null!;
    private ImageView _award = null!;

    public static void Register() => SceneRegistry.Register<AchievementDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        _award = Kit.Picture(card, AwardSize, AwardSize);
        var rays = Kit.Icon(_award.Object, "Images/Rays", RaysSize, Palette.RewardSoft);
        rays.Transform.Center(RaysSize, RaysSize);
        // The rays are a child of the picture and become its first one. At 560 against 380 they
        // reach 90 beyond it on each side.
        rays.Object.SetSiblingIndex(0);
        _title = Kit.DialogTitle(card, string.Empty);
        _description = Kit.DialogText(card, string.Empty);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
