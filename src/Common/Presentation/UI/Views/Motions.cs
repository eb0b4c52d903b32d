using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The few motions in which the things of a game screen come and go: quick, soft and alike.</summary>
public static class Motions
{
    public const float EnterSeconds = 0.16f;
    public const float ExitSeconds = 0.12f;

    /// <summary>Shows the content while it fades in and grows a little.</summary>
    public static AnimationGroup Enter(SceneObject holder, SceneObject content, float seconds = EnterSeconds, float fromScale = 0.86f)
    {
        var enter = Together(
            holder,
            Fade(holder, content, 0, 1, Curve.EaseOut(seconds * 0.7f)),
            Scale(holder, content.Transform, fromScale, 1, Curve.Overshoot(seconds, 0.03f)));
        enter.AnimationStarted += () => content.SetActive(true);
        return enter;
    }

    /// <summary>Fades the content out and hides it.</summary>
    public static AnimationGroup Exit(SceneObject holder, SceneObject content, float seconds = ExitSeconds)
    {
        var exit = Together(holder, Fade(holder, content, null, 0, Curve.EaseOut(seconds)));
        exit.AnimationEnded += () => content.SetActive(false);
        return exit;
    }

    public static AnimationGroup Together(SceneObject holder, params AbstractAnimation[] animations) =>
        holder.Add<AnimationGroup>(group => group.Animations = [.. animations]);

    /// <summary>Fades from the present opacity when no other start is given.</summary>
    public static CanvasAlphaAnimation Fade(SceneObject holder, SceneObject content, float? from, float to, Curve curve, float delay = 0)
    {
        var group = content.Get<CanvasGroup>() ?? content.Add<CanvasGroup>();
        return holder.Add<CanvasAlphaAnimation>(fade =>
        {
            (fade.Target, fade.AnimationCurve, fade.StartDelay) = ([group], curve, delay);
            fade.AnimationParams = new() { EndAlpha = to, OverrideStartColorAlpha = from is not null, StartAlpha = from ?? 0 };
        });
    }

    public static ScaleAnimation Scale(SceneObject holder, Transform target, float? from, float to, Curve curve, float delay = 0) =>
        holder.Add<ScaleAnimation>(scale =>
        {
            (scale.Target, scale.AnimationCurve, scale.StartDelay) = (target, curve, delay);
            scale.AnimationParams = new()
            {
                EndScale = new Vector3(to, to, 1),
                OverrideStartScale = from is not null,
                StartScale = new Vector3(from ?? 1, from ?? 1, 1),
            };
        });
}
