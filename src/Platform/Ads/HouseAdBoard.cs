/*
 * Shows six numbers in two rows of three and animates them as a function of time. The constructor
 * builds the scene objects once; Draw then recomputes colours, opacity and scale from the seconds
 * passed in and keeps no progress between calls.
 */
using System.Numerics;
using Kestrova.Engine;
using static Kestrova.Platform.Ads.HouseAdLook;

namespace Kestrova.Platform.Ads;

/// <summary>The story that a full-screen ad tells: six numbers find each other, pair by pair, and where they were a star appears.</summary>
internal sealed class HouseAdBoard
{
    private const float Cell = 180;
    private const float Gap = 20;
    private const float FirstPairAt = 0.7f;
    private const float PairSeconds = 1.1f;
    /// <summary>
    /// Pairs are found at 0.7, 1.8 and 2.9 s; the last is gone by 3.85 s, so the star starts at 4.2
    /// s over empty slots.
    /// </summary>
    private const float StarAt = FirstPairAt + 3 * PairSeconds + 0.2f;

    private readonly List<Tile> _tiles = [];
    private readonly Image _rays;
    private readonly Image _star;

    public HouseAdBoard(SceneObject stage, HouseAdBrand brand)
    {
        // Needs at least three pairs; further ones are ignored.
        var pairs = brand.Pairs;

        // Row by row; each number with the pair that it belongs to.
        (int Number, int Pair)[] numbers =
            [(pairs[0].First, 0), (pairs[0].Second, 0), (pairs[2].First, 2), (pairs[1].First, 1), (pairs[1].Second, 1), (pairs[2].Second, 2)];
        _rays = Picture(stage, "Images/Rays", 1300, Color.White.WithAlpha(0.14f));
        for (var i = 0; i < numbers.Length; i++)
        {
            // i / 3 is an integer division: i = 5 gives column 1 and row 1, hence (200, -100).
            var place = new Vector2((i % 3 - 1) * (Cell + Gap), (0.5f - i / 3) * (Cell + Gap));
            Place(Surface(stage, "Slot", 40, Color.White.WithAlpha(0.12f)), place);
            var face = Surface(stage, "Tile", 40, Color.White);
            Place(face, place);
            // The tile is placed before this, because a number drawn as a picture takes its size
            // from the tile's width.
            var number = Number(face.Object, brand, numbers[i].Number, 104, brand.Ink);
            _tiles.Add(new(face, number, face.Object.Add<CanvasGroup>(), brand.Ink, FirstPairAt + numbers[i].Pair * PairSeconds));
        }

        _star = Picture(stage, "Images/StarGold", 330, Color.White);
    }

    public void Draw(float time)
    {
        _tiles.ForEach(tile => tile.Draw(time));
        var star = Ease((time - StarAt) / 0.45f);
        _star.Object.SetActive(star > 0);
        // The sine swells the star midway and vanishes at the end: 0.5 gives 0.625, 1 gives 1.
        _star.Transform.LocalScale = new Vector3(star * (1 + 0.25f * MathF.Sin(MathF.PI * star)));
        _rays.Color = Color.White.WithAlpha(0.14f + 0.2f * star);
    }

    private static void Place(Panel panel, Vector2 at) => panel.Transform.Center(Cell, Cell, at.X, at.Y);

    private static float Ease(float progress)
    {
        // Clamping holds 0 before the start and 1 after the end; 0.25 eases to about 0.16.
        var x = Math.Clamp(progress, 0, 1);
        return x * x * (3 - 2 * x);
    }

    /// <summary>A number that turns green together with its partner, and goes.</summary>
    private sealed class Tile(Panel face, Graphic number, CanvasGroup group, Color ink, float foundAt)
    {
        public void Draw(float time)
        {
            var found = Ease((time - foundAt) / 0.2f);
            // Waits until 0.65 s after the match, so the tile stays fully green for 0.45 s.
            var gone = Ease((time - foundAt - 0.65f) / 0.3f);
            face.Color = Color.Lerp(Color.White, Green, found);
            number.Color = Color.Lerp(ink, Color.White, found);
            group.Alpha = 1 - gone;
            face.Transform.LocalScale = new Vector3(1 + 0.07f * found - 0.25f * gone);
        }
    }
}
