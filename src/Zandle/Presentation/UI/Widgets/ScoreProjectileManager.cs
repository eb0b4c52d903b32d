using System.Collections;
using System.Numerics;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>Shows earned points where they were made, from where they leave for the score.</summary>
public sealed class ScoreProjectileManager : Component
{
    private readonly List<(ScoreProjectileView Points, Action? Landed)> _flying = [];

    /// <summary>Seconds that the points stay before they leave.</summary>
    public float LiveTime { get; set; } = 0.14f;

    public Template<ScoreProjectileView> ProjectileRef { get; set; } = null!;

    public bool IsFlying => _flying.Count > 0;

    /// <summary>Draws the points over everything below its parent.</summary>
    public static ScoreProjectileManager Build(SceneObject parent) => new SceneObject("FlyingPoints", parent).Add<ScoreProjectileManager>();

    public void Initialize(Template<ScoreProjectileView> projectileRef) => ProjectileRef = projectileRef;

    /// <summary>Waiting for the launch waits until the points have appeared; they leave by themselves.</summary>
    public Routine Launch(int score, Vector3 startPosition)
    {
        var projectile = ProjectileRef.Create(Object, view => view.SetScore(score));
        projectile.Transform.WorldPosition = startPosition;
        _flying.Add((projectile, null));
        return StartRoutine(Enter(projectile));
    }

    /// <summary>Calls when the points launched last have landed, or at once when none are on their way. A later call replaces an earlier one.</summary>
    public void WhenLanded(Action landed)
    {
        if (IsFlying)
            _flying[^1] = _flying[^1] with { Landed = landed };
        else
            landed();
    }

    /// <summary>Nothing flies on while the screen is hidden.</summary>
    protected override void OnDisabled()
    {
        while (IsFlying)
            Land(_flying[0].Points);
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
        Land(projectile);
    }

    private void Land(ScoreProjectileView projectile)
    {
        var index = _flying.FindIndex(flying => flying.Points == projectile);
        var landed = _flying[index].Landed;
        _flying.RemoveAt(index);
        projectile.Object.Destroy();
        landed?.Invoke();
    }
}
