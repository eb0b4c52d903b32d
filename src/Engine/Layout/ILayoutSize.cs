using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Tells a layout how much room something needs and would like.</summary>
public interface ILayoutSize
{
    Vector2 MinSize { get; }

    Vector2 PreferredSize { get; }
}
