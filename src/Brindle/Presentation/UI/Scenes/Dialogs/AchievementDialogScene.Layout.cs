using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class AchievementDialogScene
{
    private const float AwardSize = 380;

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
        _title = Kit.DialogTitle(card, string.Empty);
        _description = Kit.DialogText(card, string.Empty);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
