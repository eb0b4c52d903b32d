/*
 * Builds a layer over the screen with at most five lightbulbs and moves them along curves to one
 * place. The static Fly sets up the layer and starts the routine, which gives each bulb its own
 * delayed progress in every frame and leaves the drawing to Move. The routine's end and a tap both
 * lead to Land, which removes the layer and reports back.
 */
using System.Collections;
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lets collected lightbulbs fly from where they were given to where hints are kept, at the lower edge. A tap ends it at once.</summary>
public sealed class CollectedHintsView : Component
{
    private const int MostLightbulbs = 5;
    private const float Size = 120;
    private const float Delay = 0.06f;
    private const float Seconds = 0.6f;

    private static readonly Vector2 s_keptAt = new(360, 126);

    private readonly List<Image> _lightbulbs = [];
    private Vector2 _start;
    private Action? _landed;

    /// <param name="landed">Called once, in any case but that the screen goes.</param>
    public static void Fly(SceneObject screen, Vector2 from, int amount, Action landed)
    {
        var area = new SceneObject("Collected", screen);
        area.Transform.Fill();
        var tap = Kit.Surface(area, Color.Clear, 0, "Tap");
        tap.CatchesPointer = true;
        var view = area.Add<CollectedHintsView>();
        (view._start, view._landed) = (area.Transform.ToLocal(from), landed);
        // An amount of zero or less adds no bulbs, yet the routine still runs and calls back.
        for (var i = 0; i < Math.Min(amount, MostLightbulbs); i++)
            view._lightbulbs.Add((Image)Kit.Icon(area, "Images/LightbulbGold", Size, Color.White.WithAlpha(0)));
        tap.Object.Add<TouchView>().OnTouchListener = _ => view.Land();
        view.StartRoutine(view.Fly());
    }

    private IEnumerator Fly()
    {
        // The last bulb starts latest, so its delay is added: five bulbs take 0.6 + 4 * 0.06 =
        // 0.84 seconds.
        var duration = Seconds + Delay * (_lightbulbs.Count - 1);
        for (var time = 0f; time < duration; time += Clock.DeltaTime)
        {
            for (var i = 0; i < _lightbulbs.Count; i++)
                Move(_lightbulbs[i], i, Math.Clamp((time - Delay * i) / Seconds, 0, 1));
            yield return null;
        }

        Land();
    }

    /// <summary>Up and aside at first, then down: no two take the same way.</summary>
    private void Move(Image lightbulb, int index, float progress)
    {
        // The height is kept from the lower edge but the curve is measured from the middle: in an
        // area 1600 high, 126 becomes -674.
        var end = new Vector2(s_keptAt.X, s_keptAt.Y - Transform.Height / 2);
        // Gives 90, -180, 270, -360 and 450 for the five bulbs.
        var side = (index % 2 == 0 ? 1 : -1) * 90 * (index + 1);
        var control = _start + new Vector2(side, 420);
        var at = Paths.Bezier(new(_start, 0), new(control, 0), new(end, 0), progress * progress * (3 - 2 * progress));
        lightbulb.Transform.AnchoredPosition = new(at.X, at.Y);
        lightbulb.Transform.LocalScale = new Vector3(new Vector2(float.Lerp(1, 0.6f, progress)), 1);
        // Fades in over the first eighth of the way and out over the last.
        lightbulb.Color = Color.White.WithAlpha(Math.Clamp(Math.Min(progress, 1 - progress) * 8, 0, 1));
    }

    private void Land()
    {
        // Cleared before the call, so a second Land finds null and does not report again.
        var landed = _landed;
        _landed = null;
        Object.Destroy();
        landed?.Invoke();
    }
}
