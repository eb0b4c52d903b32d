using System.Collections;
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets;

/// <summary>Lets earned points fly from its place to a player's score.</summary>
public sealed class ScoreProjectileManager : Component
{
    private const float ScaleAtEnd = 0.6f;

    /// <summary>Seconds that the points take to get there.</summary>
    public float FlyTime { get; set; } = 0.5f;

    /// <summary>Seconds that they can be read before.</summary>
    public float LaunchTime { get; set; } = 0.04f;

    /// <summary>Any number may be on their way at once.</summary>
    public void Launch(int score, Vector3 endPosition) => StartRoutine(LaunchProjectileTask(CreateProjectile(score), endPosition));

    protected override void OnDisabled()
    {
        foreach (var points in Object.Children.ToArray())
            points.Destroy();
    }

    private ScoreProjectileView CreateProjectile(int score) => ScoreProjectileView.Template.Create(Object, view => view.SetScore(score));

    private IEnumerator LaunchProjectileTask(ScoreProjectileView projectile, Vector3 endPosition)
    {
        yield return projectile.EnterAnimation.Begin();
        yield return new WaitSeconds(LaunchTime);
        var (startPosition, startScale) = (projectile.Transform.WorldPosition, projectile.Transform.LocalScale);
        yield return View.ContinuesIEnumerator(FlyTime, 0, progress =>
        {
            projectile.Transform.WorldPosition = Vector3.Lerp(startPosition, endPosition, progress);
            projectile.Transform.LocalScale = startScale * float.Lerp(1, ScaleAtEnd, progress);
        });
        yield return projectile.ExitAnimation.Begin();
        projectile.Object.Destroy();
    }
}
