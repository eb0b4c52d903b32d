/*
 * Builds a crystal picture with a coloured ribbon behind it, and lets the holder show, hide and
 * fade the two independently. Both start hidden, so the holder has to switch each of them on.
 * Nothing here moves the object: its flight comes from whoever called Build.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A crystal on its way from the board to its counter.</summary>
public sealed class JourneyCrystalProjectile : ZandleView
{
    private const float Size = 72;

    private Image _crystal = null!;
    private TrailRenderer _trailRenderer = null!;

    public static JourneyCrystalProjectile Build(SceneObject parent, string imagePath)
    {
        var projectile = new SceneObject("Crystal", parent);
        projectile.Transform.Center(Size, Size);
        var ribbon = new SceneObject("Trail", projectile);
        ribbon.SetActive(false);
        var trail = ribbon.Add<TrailRenderer>(static trail =>
            (trail.StartColor, trail.EndColor, trail.Width, trail.Seconds) = (Palette.Primary.WithAlpha(0.5f), Palette.PrimarySoft, 40, 0.22f));
        var picture = new SceneObject("Picture", projectile);
        // Picture and ribbon have objects of their own, so hiding one leaves the other, and the
        // view on their parent, switched on.
        picture.SetActive(false);
        var crystal = picture.Add<Image>(image =>
            (image.Sprite, image.PreserveAspect, image.CatchesPointer) = (Resources.Load<Sprite>(imagePath), true, false));
        return projectile.Add<JourneyCrystalProjectile>(view => (view._crystal, view._trailRenderer) = (crystal, trail));
    }

    public void SetVisibleCrystal(bool visible) => _crystal.Object.SetActive(visible);

    public void SetCrystalAlpha(float alpha) => _crystal.Color = _crystal.Color.WithAlpha(alpha);

    public void SetVisibleTrail(bool visible)
    {
        // Clears only on the step from hidden to shown. A second call with true in mid-flight
        // leaves the drawn trail alone.
        if (visible && !_trailRenderer.Object.IsActive)
            _trailRenderer.Clear();
        _trailRenderer.Object.SetActive(visible);
    }

    public void SetTrailAlpha(float alpha) => _trailRenderer.SetAlpha(alpha);
}
