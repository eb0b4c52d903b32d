/*
 * Draws a burst of paper pieces as one mesh. Activating the object throws new pieces and starts
 * the Fly routine, which advances the shared _time and asks for a new mesh each frame. BuildMesh
 * computes each piece's place, turn and opacity from _time alone, so no piece is changed in
 * flight. When the time is up, the routine deactivates the object, ready for the next activation.
 */
using System.Collections;
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Throws a handful of paper into the air each time it becomes active, and rests once the last piece has gone.</summary>
public sealed class ConfettiView : MeshGraphic
{
    private const int PiecesCount = 110;
    private const float Seconds = 3.4f;
    private const float Gravity = 1500;

    /// <summary>In a wide window it is thrown from beside the content, not from the far edges.</summary>
    private const float FarthestStart = 660;

    private static readonly Color[] s_colors = [Palette.Primary, Palette.Reward, Palette.Done, Palette.RewardSoft, Palette.FaintInk];

    private readonly Piece[] _pieces = new Piece[PiecesCount];
    private float _time;

    /// <summary>Fills its parent and waits, inactive.</summary>
    public static SceneObject Build(SceneObject parent)
    {
        var confetti = new SceneObject("Confetti", parent);
        confetti.SetActive(false);
        confetti.Add<ConfettiView>(static view => view.CatchesPointer = false);
        return confetti;
    }

    protected override void OnEnabled()
    {
        // Even indices start on the left and odd ones on the right, 55 pieces each.
        for (var i = 0; i < _pieces.Length; i++)
            _pieces[i] = Throw(fromLeft: i % 2 == 0);
        StartRoutine(Fly());
    }

    protected override void BuildMesh(MeshBuilder mesh)
    {
        // Starts 40 units outside the edge: a width of 1000 gives 540, and from 1240 on the limit
        // of 660 holds.
        var start = new Vector2(Math.Min(Transform.Width / 2 + 40, FarthestStart), 0);
        foreach (var piece in _pieces)
        {
            // Opaque until 2.7 seconds, then fading to nothing at 3.4; at 3.05 the alpha is 0.5.
            var color = piece.Color.WithAlpha(Math.Clamp((Seconds - _time) / 0.7f, 0, 1));
            var (sin, cos) = MathF.SinCos(piece.Turn + piece.Spin * _time);
            // Paper that tumbles shows its edge now and then.
            var across = new Vector2(cos, sin) * piece.Size;
            // The cosine shrinks the short side to zero and back, independently of the turn in the
            // plane.
            var along = new Vector2(-sin, cos) * piece.Size * 0.6f * MathF.Cos(piece.Spin * 1.7f * _time);
            var center = piece.At(_time, start);
            // Four corners in order around the piece; the two triangles share the diagonal from
            // the first to the third.
            var first = mesh.AddVertex(center - across - along, color);
            mesh.AddVertex(center + across - along, color);
            mesh.AddVertex(center + across + along, color);
            mesh.AddVertex(center - across + along, color);
            mesh.AddTriangle(first, first + 1, first + 2);
            mesh.AddTriangle(first, first + 2, first + 3);
        }
    }

    private static Piece Throw(bool fromLeft)
    {
        var random = Random.Shared;
        // An angle of 52 to 86 degrees above the horizontal, so each piece flies steeply upwards.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(52 + 34 * random.NextSingle()));
        var speed = 1300 + 1500 * random.NextSingle();
        var side = fromLeft ? -1 : 1;
        return new(
            side,
            new(-side * cos * speed, sin * speed),
            s_colors[random.Next(s_colors.Length)],
            9 + 8 * random.NextSingle(),
            random.NextSingle() * MathF.Tau,
            (random.NextSingle() - 0.5f) * 12);
    }

    private IEnumerator Fly()
    {
        // Starts again from zero, since _time still holds the end of the previous flight.
        for (_time = 0; _time < Seconds; _time += Clock.DeltaTime)
        {
            MarkMeshDirty();
            yield return null;
        }

        Object.SetActive(false);
    }

    private readonly record struct Piece(int Side, Vector2 Velocity, Color Color, float Size, float Turn, float Spin)
    {
        /// <summary>Air slows the throw down, and soon the piece sinks at a steady pace.</summary>
        public Vector2 At(float time, Vector2 start)
        {
            const float drag = 1.9f;
            // The distance covered per unit of starting speed. It nears 1 / 1.9, about 0.53, so
            // sideways flight dies out, while the fall nears 1500 / 1.9, about 789 units a second.
            var slowed = (1 - MathF.Exp(-drag * time)) / drag;
            // Swings up to 26 units sideways, growing over the first second so that the piece does
            // not jump at the start.
            var sway = MathF.Sin(time * 3 + Turn) * 26 * Math.Min(time, 1);
            return new(
                Side * start.X + Velocity.X * slowed + sway,
                start.Y + Velocity.Y * slowed - Gravity / drag * (time - slowed));
        }
    }
}
