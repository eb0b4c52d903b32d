/*
 * Builds the cloth that the tiles lie on and works out which part of it they may fill. Build
 * stacks lip, rim and cloth under the object that holds the tiles, then adds the lamp and the area
 * that restricts dragging. The views and animations it stores are what the rest of the class
 * paints, fades and scales. Viewport is computed afresh at each reading, so it follows the cloth's
 * size and CoveredHeight.
 */
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

public sealed partial class BoardView
{
    private const string LampGlow = "Environment/Sprites/LampGlow";
    private const float MaxScale = 0.5f;
    private const float RimWidth = 16;
    private const float CornerRadius = 56;
    private const float HandHeight = 380;
    private const float Margin = 48;

    /// <summary>The room above the tiles that their pins need, as a share of what the cloth has for both.</summary>
    private const float PinsShare = 0.137f;

    private DiceViewPoolManager _diceViewPoolManager = null!;
    private SceneObject _content = null!;
    private Panel _lip = null!;
    private Panel _outline = null!;
    private Panel _background = null!;
    private AbstractAnimation _fadeInAnimation = null!;
    private AbstractAnimation _fadeOutAnimation = null!;

    /// <summary>Where the tiles may lie, as seen from the cloth's middle.</summary>
    private Rect Viewport
    {
        get
        {
            // On a cloth of 1024 x 1236 with 380 covered, 856 of the height is left. The pins'
            // share comes off its upper end, which leaves the tiles about 739, and the margins
            // leave 928 of the width.
            var cloth = Transform.Rect;
            var height = cloth.Height - CoveredHeight;
            return new(cloth.XMin + Margin, cloth.YMin + CoveredHeight, cloth.Width - 2 * Margin, height * (1 - PinsShare));
        }
    }

    /// <summary>The returned view's object is the whole cloth: place it (1024 x 1236 on the reference screen).</summary>
    public static BoardView Build(SceneObject parent, DiceViewPoolManager pool)
    {
        var root = new SceneObject("Board", parent);
        var content = new SceneObject("Dices", root);
        content.Transform.Center(0, 0);
        // The same scale that an empty board is given, so the first tiles start from it.
        content.Transform.LocalScale = new(MaxScale, MaxScale, 1);
        content.Add<Canvas>(static canvas => canvas.SortsInner = true);
        var board = root.Add<BoardView>(board =>
        {
            (board._diceViewPoolManager, board._content) = (pool, content);
            board._lip = Kit.Surface(root, Color.White, CornerRadius, "Lip");
            board._lip.Transform.Fill(0, 14, 0, -14);
            board._outline = Kit.Surface(root, Color.White, CornerRadius, "Rim");
            // The radius shrinks by the rim's width, 56 - 16 = 40, so that the rim is equally wide
            // around the corners.
            board._background = Kit.Surface(root, Color.White, CornerRadius - RimWidth, "Cloth");
            board._background.Transform.Fill(RimWidth, RimWidth, RimWidth, RimWidth);
            (board._fadeInAnimation, board._fadeOutAnimation) = Kit.FadeTransition(content);
        });
        board._lip.IsStill = board._outline.IsStill = board._background.IsStill = true;
        CreateLamp(board._background.Object);
        // The tiles' object was made before the three surfaces, which would otherwise cover it.
        content.MoveToFront();
        CreateDragRestriction(root);
        return board;
    }

    private static void CreateLamp(SceneObject cloth) =>
        new SceneObject("Lamp", cloth).Add<Image>(static image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>(LampGlow), false));

    /// <summary>Held tiles stay on the cloth.</summary>
    private static void CreateDragRestriction(SceneObject cloth)
    {
        var area = new SceneObject("DragRestriction", cloth);
        area.Transform.Bottom(0, 136);
        area.Add<DragRestrictionArea>(static area => area.RestrictionMode = DragRestrictionMode.Bottom);
    }
}
