/*
 * Exchanges the numbers of two board cells behind an animation. SwapCells centres this object
 * between the cells and sets up two projectiles as their copies; the Swap routine then hides the
 * real cells, turns this object by half a turn and shows the cells again. The cells stay in their
 * places, and only their numbers change over, once the copies have landed.
 */
using System.Collections;
using System.Numerics;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lets two cells change places: their copies fly half a turn around each other.</summary>
public sealed partial class BoardCellSwapBehaviour : ZandleView
{
    private GameBoardCellProjectile _firstCellProjectile = null!;
    private GameBoardCellProjectile _secondCellProjectile = null!;
    private float _duration = 0.5f;

    public Routine SwapCells(GameBoardCellView first, GameBoardCellView second)
    {
        // The swap before this one left the object turned by -180 degrees, so centre and turn are
        // reset before the copies are placed. With cells at x 100 and 300 the centre is 200, and
        // half a turn takes the offset -100 to +100, the other cell's place.
        Transform.WorldPosition = (first.Center + second.Center) / 2;
        Transform.LocalEulerAngles = Vector3.Zero;
        Place(_firstCellProjectile, first);
        Place(_secondCellProjectile, second);
        return StartContinuesAction(Swap(first, second));
    }

    private static void Place(GameBoardCellProjectile projectile, GameBoardCellView cell)
    {
        projectile.Transform.WorldPosition = cell.Center;
        projectile.Cell.RectTransform.Size = cell.RectTransform.Size;
        projectile.Cell.SetNumber(cell.Number);
        projectile.InvalidateCellRotation();
    }

    private IEnumerator Swap(GameBoardCellView first, GameBoardCellView second)
    {
        var (firstCopy, secondCopy) = (_firstCellProjectile.Cell, _secondCellProjectile.Cell);
        // Lets state animations that still run on the cells end before their look is set at once.
        yield return first.StateAnimation;
        yield return second.StateAnimation;

        firstCopy.SetActive(true);
        secondCopy.SetActive(true);
        _firstCellProjectile.Trail.EnableTrailing();
        _secondCellProjectile.Trail.EnableTrailing();
        firstCopy.SetSelected(animate: false);
        secondCopy.SetSelected(animate: false);
        first.SetSelected(animate: false); // as the copies look, so that they can hand over when they land
        second.SetSelected(animate: false);
        first.SetActive(false);
        second.SetActive(false);
        yield return ContinuesIEnumerator(_duration, 0, progress =>
        {
            Transform.LocalEulerAngles = new(0, 0, -180 * progress.InterpolateAccelerateDeccelerate());
            _firstCellProjectile.InvalidateCellRotation();
            _secondCellProjectile.InvalidateCellRotation();
        });

        first.SetActive(true);
        second.SetActive(true);
        // The numbers come from the copies, because first.Number is overwritten before second is
        // set: 3 and 7 become 7 and 3.
        first.SetNumber(secondCopy.Number);
        second.SetNumber(firstCopy.Number);
        firstCopy.SetActive(false);
        secondCopy.SetActive(false);
        first.SetDefault(animate: true);
        second.SetDefault(animate: true);
        // Both trails are told to end before the first wait, so they run out alongside the cells'
        // own animation.
        var (firstTrail, secondTrail) = (_firstCellProjectile.Trail.DisableTrailing(), _secondCellProjectile.Trail.DisableTrailing());
        yield return first.StateAnimation;
        yield return second.StateAnimation;
        yield return firstTrail;
        yield return secondTrail;
    }
}
