/*
 * Animates three hollow rings that grow and fade in an endless loop. Build makes them once, and
 * OnUpdate works out their size and opacity from the clock alone, so no state is carried between
 * frames.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Rings that spread from somebody's empty place while he is looked for.</summary>
public sealed class SearchRingsView : View
{
    private const int RingsCount = 3;
    private const float Seconds = 3;
    private const float StartScale = 0.6f;
    private const float EndScale = 1.16f;

    private Panel[] _rings = [];

    /// <summary>Fills its parent; the outermost ring is a little larger.</summary>
    public static SearchRingsView Build(SceneObject parent)
    {
        var item = new SceneObject("SearchRings", parent);
        return item.Add<SearchRingsView>(view => view._rings = [.. Enumerable.Range(0, RingsCount).Select(_ => Ring(item))]);
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < _rings.Length; i++)
        {
            // Each ring runs a third of a cycle ahead of the one before. At 1.5 seconds they stand
            // at 0.5, 0.83 and 0.17. The cast matters: whole-number division would give 0 for all
            // three.
            var progress = (float)((Clock.RealTime / Seconds + (float)i / RingsCount) % 1);
            var scale = StartScale + (EndScale - StartScale) * progress;
            _rings[i].Transform.LocalScale = new(scale, scale, 1);
            // Fully faded at the end of its cycle, so the jump back to the small size isn't seen.
            _rings[i].BorderColor = Palette.Primary.WithAlpha(0.55f * (1 - progress));
        }
    }

    private static Panel Ring(SceneObject parent)
    {
        var ring = Kit.Surface(parent, Color.White, name: "Ring");
        (ring.Hollow, ring.BorderWidth) = (true, 4);
        return ring;
    }
}
