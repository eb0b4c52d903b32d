/*
 * Builds the objects of one level on the map: three faces around the same centre, and the number,
 * lock and star that go with them. Build fills the fields that the state setters work on, and only
 * then calls those setters, which leave a new level locked and not completed. The helpers each
 * make one piece and return it, except BuildActiveFace, which writes its fields directly.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class JourneyLevelView
{
    /// <summary>
    /// The size of the locked and the passed disc. The lock and the star are placed from its lower
    /// edge.
    /// </summary>
    private const float Diameter = 136;
    private const float ActiveDiameter = 216;
    private const float BorderWidth = 8;
    private const float BadgeSize = 52;
    private const float StarSize = 76;

    /// <summary>A level at its place on the path; its parent is the map's content.</summary>
    public static JourneyLevelView Build(SceneObject content, int levelNumber)
    {
        var item = new SceneObject($"Level {levelNumber}", content);
        var place = JourneyPath.At(levelNumber);
        // Level 1 comes to (0, 420) and level 2 to about (251, 616). The object has the active
        // face's size in every state, so a change of state does not alter its rectangle.
        item.Transform.Place(new(0.5f, 0), ActiveDiameter, ActiveDiameter, place.X, place.Y);
        // The path's point is to be the middle of the disc, so the pivot goes to the centre.
        item.Transform.Pivot = new(0.5f);
        return Kit.Tappable<JourneyLevelView>(item, item, view =>
        {
            view._lockedFace = Disc(item, Diameter, Palette.Background.Stops[1].Color, Palette.CardLip);
            view._passedFace = Disc(item, Diameter, Palette.Done, Palette.DoneInk);
            view.BuildActiveFace(item);
            view._levelText = Kit.Text(item, string.Empty, Kit.FontSize.Title, FontFace.Bold);
            view._lock = BuildLock(item);
            view._star = Kit.Icon(item, "Images/StarGold", StarSize, Color.White).Object;
            // -136 / 2 - 4 = -72, so the star's centre lies 4 below the disc's edge and the star
            // straddles the rim.
            view._star.Transform.Center(StarSize, StarSize, 0, -Diameter / 2 - 4);
            // The setters come last: SetIsCompleted and SetIsLocked both end in ShowFace, which
            // needs the lock, the star, all three faces and the label to exist.
            view.SetLevelNumber(levelNumber);
            view.SetIsCompleted(false);
            view.SetIsLocked(true);
        });
    }

    private void BuildActiveFace(SceneObject item)
    {
        _activeFace = new SceneObject("Active", item);
        var ground = Kit.Surface(_activeFace, Palette.Card, name: "Ground");
        (ground.Shadow, ground.CatchesPointer) = (new(Palette.Primary.WithAlpha(0.3f), 12, 44), true);
        _progressBar = Kit.Ring(_activeFace, ActiveDiameter - 20, 18, Palette.Reward);
        // Kept together so that SetProgress can switch the fill and its two ends off at zero.
        _progressFill = [_progressBar.Fill.Object, _progressBar.HandlerStart!.Object, _progressBar.HandlerEnd!.Object];
        var face = Kit.Surface(_activeFace, Color.White, name: "Face");
        // 216 - 76 = 140 against the ring's 216 - 20 = 196, which leaves the ring visible around
        // the face.
        face.Transform.Center(ActiveDiameter - 76, ActiveDiameter - 76);
        face.Gradient = Palette.PrimaryGradient;

        // It breathes when the player arrives, and then rests: a map that is only looked at draws nothing.
        _activeFace.Add<ScaleAnimation>(breath =>
        {
            (breath.Target, breath.PlayOnAwake) = (_activeFace.Transform, true);
            breath.AnimationParams = new() { OverrideStartScale = true, StartScale = Vector3.One, EndScale = new(1.04f, 1.04f, 1) };
            // The values 0, 1, 0, 1, 0 make two swells and end at normal size. At the peak, 216
            // becomes about 225.
            breath.AnimationCurve = new(new(0, 0), new(1, 1), new(2, 0), new(3, 1), new(4, 0));
        });
    }

    /// <summary>A disc with a rim, and a lip below it like a button's.</summary>
    private static SceneObject Disc(SceneObject item, float diameter, Color color, Color lipColor)
    {
        var disc = new SceneObject("Disc", item);
        disc.Transform.Center(diameter, diameter);
        var lip = Kit.Surface(disc, lipColor, name: "Lip");
        // 10 in at the top and 10 out at the bottom: the lip keeps its height but sits 10 lower,
        // and so shows under the face.
        lip.Transform.Fill(top: 10, bottom: -10);
        lip.Shadow = new(Palette.Shadow, 8, 24);
        var face = Kit.Surface(disc, color, name: "Face");
        (face.BorderWidth, face.BorderColor, face.CatchesPointer) = (BorderWidth, Palette.Card, true);
        return disc;
    }

    private static SceneObject BuildLock(SceneObject item)
    {
        var badge = Kit.Surface(item, Palette.Card, name: "Lock");
        badge.Transform.Center(BadgeSize, BadgeSize, 0, -Diameter / 2 - 2);
        badge.Shadow = new(Palette.Shadow, 4, 12);
        Kit.Icon(badge.Object, Icons.Lock, 30, Palette.MutedInk);
        return badge.Object;
    }
}
