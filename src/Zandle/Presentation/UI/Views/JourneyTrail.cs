/*
 * Builds one mesh along the curve that JourneyPath.At gives: first three ribbons (shadow, lip,
 * card), then the dots over them. Setting ActiveLevel only marks the mesh as dirty, and BuildMesh
 * later makes the whole trail again with the dots coloured anew. Ribbons and dots follow the same
 * path from Start to one level past JourneyPath.Levels.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Draws the way between the levels: a white ribbon with dots, which are green as far as the player has come.</summary>
public sealed class JourneyTrail : MeshGraphic
{
    private const float Start = -1.6f;
    private const float Width = 84;
    private const float ShadowReach = 26;
    private const float DotRadius = 6.5f;
    private const float DotDistance = 40;
    private const int DotCorners = 8;
    private const int SectionsPerLevel = 10;

    /// <summary>Triangles have hard edges; this one fades out instead.</summary>
    private const float SoftEdge = 2.5f;

    public int ActiveLevel
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            MarkMeshDirty();
        }
    }

    protected override bool KeepsPixels => true;

    protected override void BuildMesh(MeshBuilder mesh)
    {
        AddRibbon(mesh, Palette.Shadow, Width / 2 - 8, ShadowReach, -12, isHollow: true);
        AddRibbon(mesh, Palette.CardLip, Width / 2, SoftEdge, -7);
        AddRibbon(mesh, Palette.Card, Width / 2, SoftEdge, 0);
        AddDots(mesh);
    }

    /// <param name="isHollow">Only the edges are drawn: what lies between is covered anyway.</param>
    private static void AddRibbon(MeshBuilder mesh, Color color, float halfWidth, float edge, float down, bool isHollow = false)
    {
        var clear = color.WithAlpha(0);
        // The end is tested after a section's vertices are added, so the ribbon includes the
        // section that reaches the last level.
        for (var section = 0; ; section++)
        {
            var level = Start + section / (float)SectionsPerLevel;
            var (middle, across) = (JourneyPath.At(level) + new Vector2(0, down), Across(level));
            var first = mesh.AddVertex(middle - across * (halfWidth + edge), clear);
            mesh.AddVertex(middle - across * halfWidth, color);
            mesh.AddVertex(middle + across * halfWidth, color);
            mesh.AddVertex(middle + across * (halfWidth + edge), clear);
            // Section 0 has no section before it to join. A hollow ribbon takes strips 0 and 2 and
            // leaves out 1, the solid middle.
            for (var strip = 0; section > 0 && strip < 3; strip += isHollow ? 2 : 1)
            {
                var (left, right) = (first + strip, first + strip + 1);
                // Four less is the same corner in the section before, which holds only while each
                // section adds exactly four vertices.
                mesh.AddTriangle(left - 4, right - 4, left);
                mesh.AddTriangle(right - 4, right, left);
            }

            if (level >= JourneyPath.Levels + 1)
                return;
        }
    }

    private void AddDots(MeshBuilder mesh)
    {
        var (last, walked) = (JourneyPath.At(Start), 0f);
        // Equal steps in level are not equal distances on a curve, so short steps add up the real
        // length.
        for (var level = Start; level < JourneyPath.Levels + 1; level += 0.01f)
        {
            var point = JourneyPath.At(level);
            walked += Vector2.Distance(last, point);
            last = point;
            if (walked < DotDistance)
                continue;

            // Keeps the overshoot: 40.3 walked leaves 0.3 for the next dot, so the spacing does
            // not drift.
            walked -= DotDistance;
            AddDot(mesh, point, level < ActiveLevel ? Palette.Done : Palette.FaintInk);
        }
    }

    private static void AddDot(MeshBuilder mesh, Vector2 middle, Color color)
    {
        var centre = mesh.AddVertex(middle, color);
        for (var corner = 0; corner < DotCorners; corner++)
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.Tau / DotCorners);
            // Solid up to 5.25 from the middle, faded out at 7.75.
            mesh.AddVertex(middle + new Vector2(cos, sin) * (DotRadius - SoftEdge / 2), color);
            mesh.AddVertex(middle + new Vector2(cos, sin) * (DotRadius + SoftEdge / 2), color.WithAlpha(0));
            // The remainder closes the ring: after corner 7 comes corner 0 again, at centre + 1.
            var (inner, next) = (centre + 1 + 2 * corner, centre + 1 + 2 * ((corner + 1) % DotCorners));
            mesh.AddTriangle(centre, inner, next);
            mesh.AddTriangle(inner, inner + 1, next);
            mesh.AddTriangle(inner + 1, next + 1, next);
        }
    }

    private static Vector2 Across(float level)
    {
        // The direction comes from two points close around the level, then turns by a quarter: (0,
        // 1) becomes (1, 0). The two points must differ, or there is no direction to normalize.
        var along = Vector2.Normalize(JourneyPath.At(level + 0.02f) - JourneyPath.At(level - 0.02f));
        return new(along.Y, -along.X);
    }
}
