/*
 * Builds a trophy banner with a localized title and keeps its animation, which the game can then
 * play as a routine.
 */
using System.Collections;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>Celebrates a new best score.</summary>
public sealed class BestScoreManager : Component
{
    private AbstractAnimation _bestScoreAnimation = null!;

    public static BestScoreManager Build(SceneObject parent)
    {
        var banner = Banner.Build(parent, "BestScore", Palette.RewardGradient, "Images/Trophy", Palette.OnColor);
        banner.Text.Object.Add<LocalizedText>(static text => text.Text = StringId.GameNewBestScoreTitle);
        // With a wait of 0 the routine ends as soon as the ribbon has come in; the ribbon rests
        // for 1.2 more and leaves by itself.
        return banner.Object.Add<BestScoreManager>(view => view._bestScoreAnimation = banner.Play(0, 1.2f));
    }

    public IEnumerator PlayBestScoreAnimation()
    {
        yield return _bestScoreAnimation.Begin();
    }
}
