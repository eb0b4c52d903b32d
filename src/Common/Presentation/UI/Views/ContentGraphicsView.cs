/*
 * Gives a group of graphics one common theme colour, read by Invalidate and applied by Refresh.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Pictures and texts in the colour of the theme's decoration.</summary>
public class ContentGraphicsView() : StyledView(StyleGroupId.ContentGraphicsView)
{
    public Graphic[]? Content { get; set; }

    public Color ContentColor { get; private set; }

    public override void Invalidate()
    {
        ContentColor = GetEnvironmentColor(EnvironmentPropertyId.ContentGraphicsViewContentColor);
        Refresh();
    }

    /// <summary>
    /// Graphics put into Content later take on the stored colour when this is called.
    /// </summary>
    public void Refresh()
    {
        Content.SetColor(ContentColor);
    }
}
