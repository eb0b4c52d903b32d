using System.Collections;
using System.Numerics;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>Shows earned points where they were made, from where they leave for the score.</summary>
public sealed class ScoreProjectileManager : Component
{
    /// <summary>Seconds that the points stay before they leave.</summary>
    public float LiveTime { get; set; } = 0.22f;

    public Template<ScoreProjectileView> ProjectileRef { get; set; } = null!;

    /// <summary>Draws the points over everything below its parent.</summary>
    public static ScoreProjectileManager Build(SceneObject parent) => new SceneObject("FlyingPoints", parent).Add<ScoreProjectileManager>();

    public void Initialize(Template<ScoreProjectileView> projectileRef) => ProjectileRef = projectileRef;

    /// <summary>Waiting for the launch waits until the points have appeared; they leave by themselves.</summary>
    public Routine Launch(int score, Vector3 startPosition)
    {
        var projectile = ProjectileRef.Create(Object, view => view.SetScore(score));
        projectile.Transform.WorldPosition = startPosition;
        return StartRoutine(Enter(projectile));
    }

    private IEnumerator Enter(ScoreProjectileView projectile)
    {
        yield return projectile.PlayEnterAnimation();
        StartRoutine(Leave(projectile));
    }

    private IEnumerator Leave(ScoreProjectileView projectile)
    {
        yield return new WaitSeconds(LiveTime);
        yield return projectile.PlayExitAnimation();
        projectile.Object.Destroy();
    }
}
