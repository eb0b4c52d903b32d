namespace Kestrova.Engine;

/// <summary>Sizes or places rectangles when the layout runs: first every width in the tree, then every height.</summary>
public interface ILayoutController
{
    void LayOutHorizontally();

    void LayOutVertically();
}
