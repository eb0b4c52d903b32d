/*
 * Shows one slot of the boneyard: an outline that does not catch the pointer, and the tile held
 * over it. The owner gives the slot its tile or takes it away first and then calls SetDice, which
 * sets the state of the slot, turns the tile to its back and lets it glide to rest.
 */
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A place in the boneyard. Its tile lies face down, and leaves an outline when it was drawn.</summary>
public sealed class BoneyardDiceView : InteractableDiceView
{
    private const string EmptySlot = "Environment/Sprites/TileSlot";

    private Image _emptySlot = null!;

    public BoneyardDiceViewModel BoneyardDice { get; private set; } = null!;

    public static BoneyardDiceView Build(SceneObject parent) => Create<BoneyardDiceView>(parent, "BoneyardDice", CreateEmptySlot, static (dice, slot) =>
    {
        dice._emptySlot = slot.Get<Image>()!;
        dice.DragThreshold = 2.5f;
    });

    public void SetEmptySlotColor(Color color) => _emptySlot.Color = color;

    public void SetDice(BoneyardDiceViewModel dice)
    {
        BoneyardDice = dice;
        SetInteractable(dice is { IsLocked: false, IsEmpty: false });
        SetLocked(dice is { IsLocked: true, IsEmpty: false });
        SetSelectionState(dice.IsEmpty ? DiceSelectionState.None : dice.SelectionState);
        if (dice.IsEmpty || Content is not { } content)
            return;
        (content.Side, content.IsCastsGlobalShadow) = (DiceSide.Background, false);
        content.SetOrientation(DiceOrientation.Vertical);
        // The numbers are set although the back is seen: the tile pool later finds this very tile
        // by them, when a hand or the board asks for it.
        content.SetDice(dice.Dice.SideA, dice.Dice.SideB);
        ResetContent();
    }

    private static SceneObject CreateEmptySlot(SceneObject parent)
    {
        var slot = new SceneObject("EmptySlot", parent);
        slot.Add<Image>(static image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>(EmptySlot), false));
        return slot;
    }
}
