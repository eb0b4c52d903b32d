using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>The window's view over the world: translates between places in the world, on the screen and in the window.</summary>
public sealed class ViewCamera
{
    public static ViewCamera Main { get; } = new();

    /// <summary>The place in the world that lies in the middle of the view.</summary>
    public Vector3 Position { get; set; }

    /// <summary>Half the height that the view shows, in units of its own; without it, those of the screen.</summary>
    public float? Size { get; set; }

    /// <summary>How many units of the screen make one of the view.</summary>
    public float UnitLength => Size is { } size ? Screen.Size.Y / (2 * size) : 1;

    /// <summary>A place given as shares of the view's width and height, from its lower left.</summary>
    public Vector3 ViewportToWorldPoint(Vector3 viewport) =>
        Position + new Vector3((viewport.X - 0.5f) * Screen.Size.X / UnitLength, (viewport.Y - 0.5f) * Screen.Size.Y / UnitLength, viewport.Z);

    /// <summary>The window's pixel at a place, counted from the lower left.</summary>
    public Vector2 WorldToScreenPoint(Vector3 world) =>
        (new Vector2(world.X - Position.X, world.Y - Position.Y) * UnitLength + Screen.Size / 2) * Screen.Scale;
}
