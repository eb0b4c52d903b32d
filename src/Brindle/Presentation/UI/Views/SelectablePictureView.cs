/*
 * Builds the frame that selectable pictures share: a clear, tappable face, the picture in its
 * middle, and a ring with a tick around it. A subclass supplies two functions to Build, one that
 * makes its picture and one that stores it in the new view, and then implements SetImage on what
 * was stored.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One picture among several to choose from; the chosen one wears a ring and a tick.</summary>
public abstract class SelectablePictureView : SelectableView
{
    private const float RingWidth = 7;
    private const float RingGap = 6;

    public abstract void SetImage(string path);

    /// <param name="build">Makes the picture of a given size in the middle.</param>
    protected static TView Build<TView, TPicture>(SceneObject parent, float diameter, Func<SceneObject, float, TPicture> build, Action<TView, TPicture> keep)
        where TView : SelectablePictureView, new()
        where TPicture : Component
    {
        var face = Kit.Surface(parent, Color.Clear, name: "SelectablePicture");
        face.CatchesPointer = true;
        face.Transform.Center(diameter, diameter);
        // Room for ring and gap on both sides: a diameter of 200 leaves 200 - 2 * 13 = 174.
        var size = diameter - 2 * (RingWidth + RingGap);
        var picture = build(face.Object, size);
        picture.Transform.Center(size, size);

        var ring = Kit.Surface(face.Object, Color.White, name: "Selected");
        (ring.Hollow, ring.BorderWidth, ring.BorderColor) = (true, RingWidth, Palette.Primary);
        // Grows more slowly than the picture, so the tick stays readable on small ones: 38 at a
        // diameter of 100, 48 at 200.
        var badgeSize = 28 + diameter * 0.1f;
        // A child of the ring, so that switching the ring on or off takes the tick along.
        var badge = Kit.Surface(ring.Object, Palette.Primary, name: "Tick");
        (badge.BorderWidth, badge.BorderColor) = (4, Palette.Card);
        badge.Transform.Place(new(1, 0), badgeSize, badgeSize);
        Kit.Icon(badge.Object, Icons.Check, badgeSize * 0.6f, Palette.OnColor).Transform.Center(badgeSize * 0.6f, badgeSize * 0.6f);
        ring.Object.SetActive(false);
        return Kit.Tappable<TView>(face.Object, face.Object, view =>
        {
            view.Indicator = ring;
            keep(view, picture);
        });
    }
}
