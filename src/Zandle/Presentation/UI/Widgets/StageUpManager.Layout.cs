/*
 * Builds the banner and puts the manager on the banner's own object, handing it the label and
 * animation that PlayStageUpAnimation needs.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

public sealed partial class StageUpManager
{
    public static StageUpManager Build(SceneObject parent)
    {
        var banner = Banner.Build(parent, "StageUp", Palette.PrimaryGradient, "Images/StarFilled", Palette.RewardSoft);
        return banner.Object.Add<StageUpManager>(view => (view._text, view._stageUpAnimation) = (banner.Text, banner.Play(0.55f, 0.5f)));
    }
}
