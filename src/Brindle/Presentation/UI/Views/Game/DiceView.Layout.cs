/*
 * Builds the layers of a tile and paints those that depend on its angle or its height above the
 * table. The shadow object holds three side panels, the foreground holds the face, its light and
 * two groups of pips, and the back lies beside them. All of them hang under one content object,
 * which ShowAngle turns, so the root's own transform stays free for whoever places the tile.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

public sealed partial class DiceView
{
    /// <summary>Half a tile is two cells wide.</summary>
    public const float CellSize = 100;

    public const float Width = BoardDicePlacement.DiceWidth * CellSize;
    public const float Height = BoardDicePlacement.DiceLength * CellSize;

    /// <summary>What a tile leaves free of its cells on every side.</summary>
    public const float Air = 5;

    public const float CornerRadius = 36;

    private const float TurnSeconds = 0.33f;
    private const string LightStanding = "Environment/Sprites/TileLight";
    private const string LightLying = "Environment/Sprites/TileLightLying";

    /// <summary>The layers of its sides from the lowest up: how much of the whole offset each lies below the face.</summary>
    private static readonly float[] s_sideDepths = [1, 0.775f, 0.425f];

    private static readonly Template<DiceView> s_template = new(static parent => Create(parent));

    private Transform _content = null!;
    private Canvas _shadow = null!;
    /// <summary>
    /// Runs parallel to s_sideDepths, lowest layer first; ShowAngle and ShowShadow rely on that
    /// order.
    /// </summary>
    private Panel[] _sides = [];
    private SceneObject _foreground = null!;
    private Image _face = null!;
    private Image _light = null!;
    private Image _background = null!;
    private DiceDotsGroup _sideA = null!;
    private DiceDotsGroup _sideB = null!;

    /// <summary>A blank tile, standing upright.</summary>
    public static DiceView Build(SceneObject parent) => s_template.Create(parent);

    private static DiceView Create(SceneObject parent)
    {
        var root = new SceneObject("Dice", parent);
        root.Transform.Center(Width, Height);
        var content = new SceneObject("Content", root);
        var shadow = new SceneObject("Shadow", content);
        var foreground = new SceneObject("Foreground", content);
        return root.Add<DiceView>(dice =>
        {
            dice._content = content.Transform;
            dice._shadow = shadow.Add<Canvas>(static canvas => canvas.SortOrder = BoardLayers.Shadows);
            dice._sides = Array.ConvertAll(s_sideDepths, _ => Fill(Kit.Surface(shadow, Color.White, CornerRadius, "Side")));
            dice._foreground = foreground;
            dice._face = Fill(Picture(foreground, "Face"));
            dice._light = Picture(foreground, "Light");
            // The middle of each half lies a quarter of the height from the centre. The first half
            // is on top, which is what Vertical, at 0 degrees, stands for.
            dice._sideA = DiceDotsGroup.Build(foreground, "SideA", Height / 4);
            dice._sideB = DiceDotsGroup.Build(foreground, "SideB", -Height / 4);
            dice._background = Fill(Picture(content, "Back"));
            // Agrees with Side, which starts as Foreground without its setter having run.
            dice._background.Object.SetActive(false);
        });
    }

    private static Image Picture(SceneObject parent, string name) =>
        new SceneObject(name, parent).Add<Image>(static image => image.CatchesPointer = false);

    private static T Fill<T>(T graphic) where T : Graphic
    {
        graphic.Transform.Fill(Air, Air, Air, Air);
        return graphic;
    }

    /// <summary>The face is a little warmer towards its lower edge, whichever that is.</summary>
    private void ShowLight(float angle)
    {
        // Rounding makes the light change over halfway through a turn: 30 degrees gives 0
        // quarters, 60 gives 1.
        var quarters = (int)MathF.Round(angle / 90);
        // Compared with 0 rather than 1, because a turn can pass through negative angles: -90
        // gives -1 quarters, and -1 % 2 is -1 in C#.
        var isLying = quarters % 2 != 0;
        _light.Sprite = Resources.Load<Sprite>(isLying ? LightLying : LightStanding);
        var (width, height) = isLying ? (Height, Width) : (Width, Height);
        _light.Transform.Center(width - 2 * Air, height - 2 * Air);
        // Undoes the tile's own turn in whole quarters, so the light stays upright on the screen.
        // At 90 degrees the picture is turned by -90, and the swapped width and height make it
        // cover the tile again.
        _light.Transform.LocalEulerAngles = new(0, 0, -90 * quarters);
    }

    private void ShowShadow()
    {
        _sides[0].Color = Color.Lerp(ShadowColor, Color.Black, 0.18f);
        _sides[1].Color = ShadowColor;
        _sides[2].Color = Color.Lerp(ShadowColor, Color.White, 0.6f);
        // At rest the factor is 1: the opacity is 0.3 and the two sizes are 0 and 2 times
        // ShadowOffset. At a Lift of 1 it is 3: the opacity falls to about 0.17 and the sizes grow
        // to 2 and 6 times the offset. The lowest layer alone carries this shadow.
        var height = 1 + 2 * Lift;
        _sides[0].Shadow = new(Color.Black.WithAlpha(0.3f / MathF.Sqrt(height)), ShadowOffset * (height - 1), 2 * ShadowOffset * height);
    }
}
