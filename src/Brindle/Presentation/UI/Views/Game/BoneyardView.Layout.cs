/*
 * Builds the card of the boneyard, with its two titles and its motions, and sets out the slots in
 * rows of seven. Both titles lie in the same place, and SetBoneyard shows one of them at a time.
 * LayOut runs when the set of slots has changed.
 */
using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

public sealed partial class BoneyardView
{
    private const int Columns = 7;
    private const float Scale = 0.4f;
    private const float HeldScale = 0.5f;

    private static readonly Vector2 s_step = new(305, 465);

    private DiceViewPoolManager _diceViewPoolManager = null!;
    private SceneObject _slots = null!;
    private Panel _card = null!;
    private TextLabel _available = null!;
    private TextLabel _notAvailable = null!;
    private AbstractAnimation _enterAnimation = null!;
    private AbstractAnimation _exitAnimation = null!;

    /// <summary>It is hidden at first, and lies where the table of the reference screen has room for it.</summary>
    /// <param name="available">Asks the player to draw.</param>
    /// <param name="notAvailable">Says that nobody draws, or the other player does.</param>
    public static BoneyardView Build(SceneObject parent, DiceViewPoolManager pool, KitText available, KitText notAvailable)
    {
        var root = new SceneObject("Boneyard", parent);
        root.Transform.Center(936, 500, 0, -44);
        var card = Kit.Surface(root, Color.White, Kit.CardRadius, "Card");
        card.CatchesPointer = true;
        // The card starts inactive to agree with IsVisible, which is false until SetVisible first
        // runs the enter animation.
        card.Object.SetActive(false);
        var slots = new SceneObject("Slots", card.Object);
        slots.Transform.Center(0, 0, 0, -36);
        slots.Transform.LocalScale = new(Scale, Scale, 1);
        return root.Add<BoneyardView>(boneyard =>
        {
            (boneyard._diceViewPoolManager, boneyard._card, boneyard._slots) = (pool, card, slots);
            (boneyard._available, boneyard._notAvailable) = (Title(card.Object, available), Title(card.Object, notAvailable));
            (boneyard._enterAnimation, boneyard._exitAnimation) = (Motions.Enter(root, card.Object), Motions.Exit(root, card.Object));
        });
    }

    private static TextLabel Title(SceneObject card, KitText text)
    {
        var label = Kit.Text(card, text, Kit.FontSize.Button, FontFace.Bold);
        label.Transform.Top(64, 28, 48, 48);
        return label;
    }

    private void LayOut()
    {
        // Rounds up, so 9 tiles give (9 + 6) / 7 = 2 rows; with no tiles it gives 0 and the loop
        // does not run.
        var rows = (_boneyardDices.Count + Columns - 1) / Columns;
        for (var i = 0; i < _boneyardDices.Count; i++)
        {
            var (row, column) = Math.DivRem(i, Columns);
            // The grid is centred on the holder, with the first row at the top. Of 9 tiles, index
            // 0 lies at (-915, 232.5) and index 8, in row 1 and column 1, at (-610, -232.5). A
            // short last row still starts at the left.
            var place = new Vector2(column - (Columns - 1) / 2f, (rows - 1) / 2f - row) * s_step;
            _boneyardDices[i]!.Transform.AnchoredPosition = place;
        }
    }
}
