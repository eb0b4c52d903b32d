/*
 * Paints a screen's loose texts and icons in one themed colour: Invalidate reads the colour from
 * the environment and keeps it, and Refresh puts the kept colour on the graphics.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Texts and icons that lie directly on a screen's background.</summary>
public class ForegroundContentView() : StyledView(StyleGroupId.ForegroundContentView)
{
    public Graphic[]? Content { get; set; }

    public Color ContentColor { get; private set; }

    public override void Invalidate()
    {
        ContentColor = GetEnvironmentColor(EnvironmentPropertyId.ForegroundContentViewContentColor);
        Refresh();
    }

    public void Refresh()
    {
        Content.SetColor(ContentColor);
    }
}
