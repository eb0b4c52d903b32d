/*
 * Adds a veil and a selection frame to a draggable tile, which derived views switch through
 * SetLocked and SetSelectionState. Create builds the object tree first, then adds the view and
 * fills its fields, and the derived view's own configure step comes last. The veil takes its
 * colour from the environment and is repainted when a change concerns the dice style.
 */
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A tile that the player can take, with a frame while it is chosen and a veil while it cannot be.</summary>
public abstract class InteractableDiceView : DraggableView
{
    private const float FrameWidth = 10;

    private Panel _locked = null!;
    private Panel _frame = null!;

    public override void Invalidate() => _locked.Color = GetEnvironmentColor(EnvironmentPropertyId.DiceDisabledColor);

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.DiceView))
            Invalidate();
    }

    protected void SetLocked(bool locked) => _locked.Object.SetActive(locked);

    protected void SetSelectionState(DiceSelectionState state)
    {
        _frame.Object.SetActive(state != DiceSelectionState.None);
        // Painted even while hidden. Confirmed alone counts as chosen; another visible state gets
        // the frame in its other look.
        DiceFrame.Paint(_frame, isChosen: state == DiceSelectionState.Confirmed);
    }

    /// <summary>Builds a place as large as a tile; its owner adds what else it shows.</summary>
    protected static T Create<T>(SceneObject parent, string name, Func<SceneObject, SceneObject> createEmptySlot, Action<T, SceneObject> configure)
        where T : InteractableDiceView, new()
    {
        var root = new SceneObject(name, parent);
        root.Transform.Center(DiceView.Width, DiceView.Height);
        root.Add<Panel>(static touched => touched.Color = Color.Clear);
        // Made before the draggable and as a child of the root, so it stays behind when the tile
        // is dragged away.
        var slot = createEmptySlot(root);
        var (draggable, holder) = CreateDraggable(root);
        return root.Add<T>(dice =>
        {
            (dice.DraggableContent, dice.ContentHolder) = (draggable, holder);
            // Veil and frame hang on the holder, not on the root, so they travel with the dragged
            // tile.
            dice._locked = Kit.Surface(holder.Object, Color.White, DiceView.CornerRadius, "Locked");
            dice._locked.Transform.Fill(DiceView.Air, DiceView.Air, DiceView.Air, DiceView.Air);
            dice._frame = DiceFrame.Create(holder.Object, FrameWidth);
            // Runs last, so configure finds the holder, veil and frame already set.
            configure(dice, slot);
        });
    }
}
