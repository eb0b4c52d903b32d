/*
 * Draws the jackpot's board from the measures in JackpotBoard: a lip, a rim with blinking bulbs,
 * and a cloth with pegs. Build makes all but the posts and exposes the clipped content as Cloth.
 * Slots are added there next, and BuildPosts is called last, so that the posts lie over them.
 * Invalidate colours lip, rim and cloth from the environment.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Jackpot;

/// <summary>The cloth with its pegs, posts and blinking rim.</summary>
public sealed class JackpotBoardView() : StyledView(StyleGroupId.BoardView)
{
    /// <summary>
    /// The playing field plus a rim on both sides: 992 + 32 = 1024 wide and 1264 + 32 = 1296 high.
    /// </summary>
    public const float Width = JackpotBoard.Width + 2 * RimWidth;
    public const float Height = JackpotBoard.Height + 2 * RimWidth;

    private const float RimWidth = 16;
    private const float CornerRadius = 56;
    private const float LipHeight = 14;
    private const float BulbSize = 10;
    private const int BulbsInRow = 9;
    private const int BulbsInColumn = 11;
    private const float BlinkSeconds = 0.6f;

    private Panel _lip = null!;
    private Panel _rim = null!;
    private Panel _cloth = null!;

    /// <summary>Lamps are warm in every style.</summary>
    public static Color Lamplight { get; } = Color.Hex("FFF1CC");

    /// <summary>Where slots and token belong.</summary>
    public SceneObject Cloth { get; private set; } = null!;

    /// <summary>Fills its parent, which is as large as <see cref="Width"/> and <see cref="Height"/> say.</summary>
    public static JackpotBoardView Build(SceneObject parent)
    {
        var root = new SceneObject("JackpotBoard", parent);
        var lip = Kit.Surface(root, Color.White, CornerRadius, "Lip");
        // Moves the lip 14 down without changing its size, so it peeps out below the rim as an
        // edge.
        lip.Transform.Fill(0, LipHeight, 0, -LipHeight);
        var rim = Kit.Surface(root, Color.White, CornerRadius, "Rim");
        // The radius shrinks by the rim's width, from 56 to 40, which keeps the rim equally thick
        // round the corners.
        var cloth = Kit.Surface(root, Color.White, CornerRadius - RimWidth, "Cloth");
        cloth.Transform.Fill(RimWidth, RimWidth, RimWidth, RimWidth);
        lip.IsStill = rim.IsStill = cloth.IsStill = true;
        new SceneObject("Lamp", cloth.Object).Add<Image>(static image =>
            (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>("Environment/Sprites/LampGlow"), false));
        BuildBulbs(rim.Object);
        var content = new SceneObject("Content", cloth.Object);
        // Uses the cloth's own radius of 40, so that slots and token are cut off at its rounded
        // corners.
        content.Add<Clip>(static clip => clip.CornerRadius = CornerRadius - RimWidth);
        BuildPegs(content);
        return root.Add<JackpotBoardView>(view => (view._lip, view._rim, view._cloth, view.Cloth) = (lip, rim, cloth, content));
    }

    /// <summary>Call it after the slots, which lie behind the posts.</summary>
    public void BuildPosts()
    {
        foreach (var x in JackpotBoard.Posts)
        {
            var post = Kit.Surface(Cloth, Color.White, JackpotBoard.PostRadius, "Post");
            post.Gradient = new(Color.Hex("F3D9A6"), Color.Hex("C18F4E"));
            // Posts are given from the middle of the cloth but placed from its left edge, so half
            // the width is added and the radius taken off. The first, at about -349.3, gets its
            // left side at 139.7 and its middle at 146.7. The height is 210 plus one radius, which
            // puts the centre of the rounded tip at PostTop.
            post.Transform.Place(
                Vector2.Zero, 2 * JackpotBoard.PostRadius, JackpotBoard.PostTop - JackpotBoard.Floor + JackpotBoard.PostRadius, x + JackpotBoard.Width / 2 - JackpotBoard.PostRadius);
        }
    }

    public override void Invalidate()
    {
        _cloth.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.BoardViewBackgroundGradient);
        _rim.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.BoardViewOutlineGradient);
        // Darkens the end of the rim's gradient, so the rim has to get its new gradient first;
        // otherwise the lip would keep the shade of the former style.
        _lip.Color = Color.Lerp(_rim.Gradient.Evaluate(1), Color.Black, 0.2f);
        _lip.Shadow = new(GetEnvironmentColor(EnvironmentPropertyId.BoardViewShadowColor), 10, 36);
    }

    private static void BuildPegs(SceneObject cloth)
    {
        // Keeps the picture in proportion to the peg: a radius of 13 gives 40. It is drawn 44 high
        // and 2 lower, so the extra 4 lie wholly below and its upper edge stays 20 above the peg's
        // middle.
        var size = JackpotBoard.PegRadius * 40 / 13;
        foreach (var peg in JackpotBoard.Pegs)
            Kit.Drawing(cloth, "Brindle/Jackpot/Peg", size).Transform.Center(size, size * 1.1f, peg.X, peg.Y - size * 0.05f);
    }

    /// <summary>Every second one is lit.</summary>
    private static void BuildBulbs(SceneObject rim)
    {
        // Nine pairs along the width and eleven along the height make 40 bulbs, set on the middle
        // line of the rim. Along spreads them over the length without its corners: across 1024 the
        // first of nine is at about -405.3 and the fifth at 0.
        var places = Enumerable.Range(0, BulbsInRow).SelectMany(i => Pair(Along(i, BulbsInRow, Width), (Height - RimWidth) / 2, isUpright: false))
            .Concat(Enumerable.Range(0, BulbsInColumn).SelectMany(i => Pair(Along(i, BulbsInColumn, Height), (Width - RimWidth) / 2, isUpright: true)));
        foreach (var (index, (x, y)) in places.Index())
        {
            var bulb = Kit.Surface(rim, Lamplight, name: "Bulb");
            bulb.Transform.Center(BulbSize, BulbSize, x, y);
            // Half the index is the number of the pair, so both bulbs of a pair blink together.
            // Odd pairs wait 0.6 seconds, one full hold, and so are lit while even ones are dim.
            DecorLightingBehaviour.Build(bulb, Lamplight, Lamplight.WithAlpha(0.25f), BlinkSeconds, index / 2 % 2 * BlinkSeconds);
        }
    }

    /// <summary>Leaves the round corners free.</summary>
    private static float Along(int index, int count, float length) => ((index + 0.5f) / count - 0.5f) * (length - 2 * CornerRadius);

    /// <summary>
    /// Returns the two facing bulbs next to each other; the blink offset relies on that order.
    /// </summary>
    private static IEnumerable<(float X, float Y)> Pair(float along, float side, bool isUpright) =>
        isUpright ? [(-side, along), (side, along)] : [(along, side), (along, -side)];
}
