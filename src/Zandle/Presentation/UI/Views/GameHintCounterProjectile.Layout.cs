/*
 * Builds a bubble that starts out invisible: its scale is zero, and trail and counter are off
 * until the view switches them on. The view sits on the bubble itself, so its scale applies to
 * both.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class GameHintCounterProjectile
{
    private const float Size = 84;

    public static Template<GameHintCounterProjectile> Template { get; } = new(Build);

    private static GameHintCounterProjectile Build(SceneObject parent)
    {
        var bubble = new SceneObject("Bubble", parent);
        bubble.Transform.Center(Size, Size);
        // A flight has to scale the bubble up; enabling the counter alone shows nothing.
        bubble.Transform.LocalScale = Vector3.Zero;
        var ribbon = new SceneObject("Trail", bubble);
        ribbon.SetActive(false);
        var trail = ribbon.Add<TrailRenderer>(static trail =>
            (trail.StartColor, trail.EndColor, trail.Width, trail.Seconds) = (Palette.Reward, Palette.RewardSoft, 46, 0.22f));
        var counter = new SceneObject("Counter", bubble);
        counter.SetActive(false);
        // Fades panel and number together, but not the trail, whose alpha is set on its own.
        var group = counter.Add<CanvasGroup>();
        // A radius of half the size, 42, turns a square of 84 into a circle.
        counter.Add<Panel>(static panel =>
            (panel.Gradient, panel.CornerRadius, panel.Shadow) = (Palette.RewardGradient, Size / 2, new Shadow(Palette.Shadow, 8, 24)));
        var value = new SceneObject("Value", counter).Add<TextLabel>(static label =>
            (label.Face, label.FontSize, label.MinFontSize, label.Color) = (FontFace.Bold, 46, 24, Palette.OnColor));
        return bubble.Add<GameHintCounterProjectile>(view =>
        {
            (view._trailRenderer, view._counter, view._counterValue, view._counterCanvasGroup) = (trail, counter, value, group);
            (view._counterEndScale, view._counterExitDuration) = (new(1.3f, 1.3f, 1), 0.25f);
        });
    }
}
