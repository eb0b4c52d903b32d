using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>
/// Keeps tiles that have lost their place, so that the same tile glides to its next one: from the boneyard to a hand, from there to the board.
/// Tiles that nobody needs any more wait here, hidden, for the next round.
/// </summary>
public sealed class DiceViewPoolManager : Component
{
    private readonly List<DiceView> _kept = [];
    private readonly List<DiceView> _reserved = [];
    private SceneObject _reservedHolder = null!;

    /// <summary>
    /// Put it into the table, as large as the table, which from then on sorts its <see cref="BoardLayers"/>: what the pool keeps is
    /// seen above everything at the table but a held tile.
    /// </summary>
    public static DiceViewPoolManager Build(SceneObject parent)
    {
        (parent.Get<Canvas>() ?? parent.Add<Canvas>()).SortsInner = true;
        var root = new SceneObject("DicePool", parent);
        root.Add<Canvas>(static canvas => (canvas.SortOrder, canvas.HasOwnOrder) = (BoardLayers.Kept, true));
        var reserved = new SceneObject("Reserved", root);
        reserved.SetActive(false);
        return root.Add<DiceViewPoolManager>(pool => pool._reservedHolder = reserved);
    }

    /// <summary>The very tile with these numbers if it is still on the table, else one that appears at the given place.</summary>
    public DiceView TakeDiceView(int sideA, int sideB, Transform appearAt)
    {
        if (_kept.Find(dice => dice.DiceSideA == sideA && dice.DiceSideB == sideB) is { } kept)
        {
            _kept.Remove(kept);
            return kept;
        }

        var dice = _reserved.Count > 0 ? _reserved[^1] : DiceView.Build(Object);
        _reserved.Remove(dice);
        dice.Object.SetParent(Object);
        (dice.Transform.WorldPosition, dice.Transform.LocalScale) = (appearAt.WorldPosition, appearAt.WorldScale);
        return dice;
    }

    /// <summary>Takes a tile from a place that is about to go, and leaves it where it is seen.</summary>
    public void KeepDiceView(ContentHolderView holder)
    {
        if (holder.Forget() is not { } dice)
            return;
        var pose = dice.TakeTransfromSnapshot();
        dice.Object.SetParent(Object);
        dice.ApplyTransform(pose);
        _kept.Add(dice);
    }

    /// <summary>Hides every tile that has found no new place.</summary>
    public void ReserveAll()
    {
        foreach (var dice in _kept)
        {
            dice.Object.SetParent(_reservedHolder);
            (dice.Orientation, dice.Lift, dice.Transform.LocalEulerAngles) = (DiceOrientation.Vertical, 0, default);
        }

        _reserved.AddRange(_kept);
        _kept.Clear();
    }
}
