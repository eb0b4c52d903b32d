/*
 * Flies one picture per collected crystal from its cell to the counter of its kind. Build makes a
 * set of projectiles for each counter in advance, and the flights reuse them by showing and
 * hiding. PlayCollectCrystalsAnimation matches each crystal to its settings and cell and starts
 * the flights; PlayCollectAnimation runs a single one along a curve whose bend comes from
 * ControlPoint.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lets the crystals of cleared digits fly to their counters.</summary>
public sealed class CollectedJourneyCrystalsBehaviour : ZandleView
{
    private const int ProjectilesPerKind = 4;

    /// <summary>Reference units in one unit of the path's measures.</summary>
    private const float Unit = 100;

    /// <summary>How far before the eye the board lies: a bend at right angles to both ways of sight then points sideways on the screen.</summary>
    private const float Depth = 100;
    /// <summary>
    /// In path units: below 210 reference units of sideways distance the path bends by one unit,
    /// from there on by two.
    /// </summary>
    private const float ShortWay = 2.1f;

    private GameBoardManager _gameBoard = null!;
    private float _animationDuration;
    private List<CollectedJourneyCrystalAnimationSettings> _crystalsAnimationSettings = null!;

    /// <summary>Over the whole screen; the targets are the counters in the header.</summary>
    public static CollectedJourneyCrystalsBehaviour Build(SceneObject parent, GameBoardManager board, JourneyTargetCrystalsView targets)
    {
        var flights = new SceneObject("CollectedCrystals", parent);
        flights.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        // Ids count from 1 in the order of the counters, so a crystal's Id has to follow that
        // order to find its target and picture.
        List<CollectedJourneyCrystalAnimationSettings> settings = [.. targets.Crystals.Select((target, i) => Settings(flights, i + 1, target.Transform))];
        return flights.Add<CollectedJourneyCrystalsBehaviour>(view =>
            (view._gameBoard, view._animationDuration, view._crystalsAnimationSettings) = (board, 0.5f, settings));
    }

    public IEnumerator PlayCollectCrystalsAnimation(List<GameBoardJourneyCrystalViewModel> crystals)
    {
        List<Routine> flights = [];
        for (var i = 0; i < crystals.Count; i++)
        {
            var settings = _crystalsAnimationSettings.Find(settings => settings.CrystalId == crystals[i].Id);
            // A crystal without settings for its Id, or whose cell is not found, is left out
            // without an error.
            if (settings is not null && _gameBoard.FindCellView(crystals[i].NumberId) is { } cell)
                flights.Add(StartContinuesAction(PlayCollectAnimation(i, cell, settings)));
        }

        // The flights have been started by now and run side by side; waiting for them in turn ends
        // with the last.
        foreach (var flight in flights)
            yield return flight;
    }

    public IEnumerator PlayCollectAnimation(int index, GameBoardCellView cell, CollectedJourneyCrystalAnimationSettings settings)
    {
        // Read once at the start: a target that moves during the flight is not followed.
        var (from, to) = (cell.JourneyCrystalTransform.WorldPosition, settings.Target.WorldPosition);
        var control = ControlPoint(from, to);
        var projectile = settings.CrystalProjectiles[index < settings.CrystalProjectiles.Count ? index : 0];
        // Makes the projectile as wide as the crystal on the cell: 30 over 60 starts it at 0.5. It
        // grows to full size in the first third of the flight.
        var startScale = cell.JourneyCrystalTransform.Width / projectile.Transform.Width;
        projectile.Transform.WorldPosition = from;
        projectile.Transform.LocalScale = new(startScale, startScale, 1);
        projectile.SetVisibleCrystal(true);
        projectile.SetVisibleTrail(true);
        // Taken off the cell only once the projectile covers the same spot.
        cell.SetJourneyCrystalImage(null);
        yield return ContinuesIEnumerator(_animationDuration, 0, progress =>
        {
            projectile.SetTrailAlpha(Paths.Arch(progress));
            // Stays at 1 or above until progress is about 0.71, then drops to 0 at the end; 0.9
            // gives 0.38.
            projectile.SetCrystalAlpha(2 - 2 * progress * progress);
            var scale = float.Lerp(startScale, 1, Math.Min(progress * 3, 1));
            projectile.Transform.LocalScale = new(scale, scale, 1);
            projectile.Transform.WorldPosition = Paths.Bezier(from, control, to, progress);
        });
        projectile.SetVisibleCrystal(false);
        projectile.SetVisibleTrail(false);
    }

    private static Vector3 ControlPoint(Vector3 from, Vector3 to)
    {
        // Sorted by X, so the path bends to the same side whichever way the flight goes. From (0,
        // 0) to (300, 0) the direction is (0, -1) and the bend 2, which puts the control point at
        // (150, -200).
        var (left, right) = from.X > to.X ? (to, from) : (from, to);
        var direction = Vector3.Cross(ToUnits(right), ToUnits(left));
        // Equal positions give a zero vector, which Normalize would turn into NaN.
        direction = direction.Length() <= 1e-5f ? Vector3.Zero : Vector3.Normalize(direction);
        var bend = MathF.Abs(to.X - from.X) / Unit < ShortWay ? 1 : 2;
        return (from + to) / 2 + new Vector3(direction.X, direction.Y, 0) * (bend * Unit);
    }

    private static Vector3 ToUnits(Vector3 position) => new(position.X / Unit, position.Y / Unit, Depth);

    private static CollectedJourneyCrystalAnimationSettings Settings(SceneObject parent, int id, Transform target)
    {
        var path = string.Create(CultureInfo.InvariantCulture, $"Journey/Crystals/{id}");
        return new(id, target, [.. Enumerable.Range(0, ProjectilesPerKind).Select(_ => JourneyCrystalProjectile.Build(parent, path))]);
    }
}
