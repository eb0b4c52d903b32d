using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class ScoreProjectileView
{
    /// <summary>The next move waits for this long, so it is over in a blink.</summary>
    private const float EnterSeconds = 0.08f;
    private const float Width = 108;

    /// <summary>As much as is free between the digits of two rows.</summary>
    private const float Height = 54;
    private const float BelowScore = 62;
    private const float FlightSeconds = 0.42f;

    /// <summary>Labels that fly to just below the score, or fade where they are when there is none to fly to.</summary>
    public static Template<ScoreProjectileView> CreateTemplate(Transform? score = null) => new(parent => Build(parent, score));

    private static ScoreProjectileView Build(SceneObject parent, Transform? score)
    {
        var projectile = new SceneObject("Points", parent);
        projectile.Transform.Center(Width, Height);
        projectile.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        projectile.Add<Panel>(static panel =>
            (panel.Gradient, panel.CornerRadius, panel.Shadow) = (Palette.RewardGradient, Height / 2, new Shadow(Palette.Shadow, 6, 20)));
        var label = new SceneObject("Label", projectile).Add<TextLabel>(static label =>
            (label.Face, label.FontSize, label.MinFontSize, label.Color) = (FontFace.Bold, 38, 24, Palette.OnColor));
        var flight = projectile.Add<TweenAnimation>(tween =>
        {
            (tween.Target, tween.AnimationCurve) = (projectile.Transform, Curve.Ease(FlightSeconds));
            tween.AnimationParams = new() { EndPositionTransform = score ?? projectile.Transform, EndPosition = new(0, score is null ? 0 : -BelowScore, 0) };
        });
        return projectile.Add<ScoreProjectileView>(view =>
        {
            view.Score = label;
            view._enterAnimation = Motions.Scale(projectile, projectile.Transform, 0.5f, 1, Curve.EaseOut(EnterSeconds));
            view._exitAnimation = Motions.Together(
                projectile,
                flight,
                Motions.Scale(projectile, projectile.Transform, null, 0.6f, Curve.Ease(FlightSeconds)),
                Motions.Fade(projectile, projectile, 1, 0, Curve.Ease(FlightSeconds * 0.35f), FlightSeconds * 0.65f));
        });
    }
}
