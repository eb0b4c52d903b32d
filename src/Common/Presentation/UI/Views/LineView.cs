/*
 * Draws one quad per stretch between neighbouring points, taking the children in their order as
 * the corners, so moving or reordering a child bends the line.
 */
using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A thick line from its upper left corner through its children to its upper right corner.</summary>
public class LineView : SpriteMeshGraphic
{
    public Sprite? ImageSprite { get; set; }

    public float LineWidth { get; set; }

    public int ChildCount => Object.Children.Count;

    protected override Sprite? Texture => ImageSprite;

    protected override void BuildMesh(MeshBuilder mesh, Sprite sprite, Rect area)
    {
        var half = LineWidth / 2;
        // Half the width below the top edge, so that the line's upper rim meets that edge.
        var from = new Vector2(area.XMin, area.YMax - half);
        foreach (var child in Object.Children)
        {
            var point = child.Transform.LocalPosition;
            AddSegment(mesh, from, new(point.X, point.Y), half);
            from = new(point.X, point.Y);
        }

        AddSegment(mesh, from, new(area.XMax, area.YMax - half), half);
    }

    private void AddSegment(MeshBuilder mesh, Vector2 from, Vector2 to, float half)
    {
        // The offset runs straight up and down, not across the stretch, so two stretches share the
        // same edge at their common point.
        var up = new Vector2(0, half);
        AddQuad(mesh, Color, from - up, from + up, to + up, to - up, Vector2.Zero, Vector2.One);
    }
}
