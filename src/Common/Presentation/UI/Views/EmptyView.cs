/*
 * Colours the placeholder's graphics with a single theme colour that Invalidate fetches and
 * Refresh applies.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What stands where there is nothing to list yet.</summary>
public class EmptyView() : StyledView(StyleGroupId.EmptyView)
{
    public Graphic[]? Content { get; set; }

    public Color ContentColor { get; private set; }

    public override void Invalidate()
    {
        ContentColor = GetEnvironmentColor(EnvironmentPropertyId.EmptyViewContentColor);
        Refresh();
    }

    /// <summary>
    /// Before the first Invalidate this would paint the colour's default value.
    /// </summary>
    public void Refresh()
    {
        Content.SetColor(ContentColor);
    }
}
