/*
 * Shows one tile of a hand from its view model and adds the mark that stays behind while the tile
 * is dragged. SetDice passes the model's faces to the held tile and its states to the inherited
 * veil, frame and drag logic. It can be called again whenever the model changes.
 */
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A tile in a hand.</summary>
public sealed class PlayerDiceView : InteractableDiceView
{
    private SceneObject _emptySlot = null!;

    public PlayerDiceViewModel Dice { get; private set; } = null!;

    public static PlayerDiceView Build(SceneObject parent) => Create<PlayerDiceView>(parent, "PlayerDice", CreateEmptySlot, static (dice, slot) =>
    {
        dice._emptySlot = slot;
        (dice.DropDirection, dice.DragThreshold) = (AllowedDropDirection.Up, 2.5f);
    });

    public void SetDice(PlayerDiceViewModel dice)
    {
        Dice = dice;
        // Without a held tile the faces are skipped, but lock, interaction and selection below
        // still apply.
        if (Content is { } content)
        {
            content.SetDice(dice.Dice.SideA, dice.Dice.SideB);
            content.SetOrientation(DiceOrientation.Vertical);
            content.Side = dice.IsVisible ? DiceSide.Foreground : DiceSide.Background;
            content.IsCastsGlobalShadow = false;
        }

        SetLocked(dice.IsLocked);
        // Turning this off during a drag does not stop it; its end then counts as neither drop nor
        // tap.
        SetInteractable(dice.IsInteractable);
        SetSelectionState(dice.SelectionState);
    }

    /// <summary>
    /// Called at both ends of a drag, after IsDragging has changed.
    /// </summary>
    protected override void OnDragStateChanged() => _emptySlot.SetActive(IsDragging);

    /// <summary>What is left on the cloth while the tile is away.</summary>
    private static SceneObject CreateEmptySlot(SceneObject parent)
    {
        var slot = Kit.Surface(parent, Color.Black.WithAlpha(0.12f), DiceView.CornerRadius, "EmptySlot");
        slot.Transform.Fill(DiceView.Air, DiceView.Air, DiceView.Air, DiceView.Air);
        slot.Object.SetActive(false);
        return slot.Object;
    }
}
