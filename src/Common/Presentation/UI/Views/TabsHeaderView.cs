using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The strip that tabs lie on.</summary>
public class TabsHeaderView() : StyledView(StyleGroupId.TabsHeaderView)
{
    public Graphic? Background { get; set; }

    public Graphic? LightStrike { get; set; }

    public Color BackgroundColor { get; private set; }

    public Color LightStrikeColor { get; private set; }

    public override void Invalidate()
    {
        LightStrikeColor = GetEnvironmentColor(EnvironmentPropertyId.TabsHeaderViewLightStrikeColor);
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.TabsHeaderViewBackgroundColor);
        Refresh();
    }

    public void Refresh()
    {
        LightStrike.SetColor(LightStrikeColor);
        Background.SetColor(BackgroundColor);
    }
}
