using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One tab of a header: a title, and a bar below it while it is the chosen one.</summary>
public class TabButtonView : AbstractButton
{
    public TextLabel? SelectedTitle { get; set; }

    public TextLabel? NotSelectedTitle { get; set; }

    public SceneObject SelectedTab { get; set; } = null!;

    public SceneObject NotSelectedTab { get; set; } = null!;

    public Graphic? IndicatorSelected { get; set; }

    public Color ActiveTextColor { get; private set; }

    public Color IdleTextColor { get; private set; }

    public Color ActiveTabColor { get; private set; }

    public override void Invalidate()
    {
        ActiveTextColor = GetEnvironmentColor(EnvironmentPropertyId.TabButtonViewActiveTextColor);
        ActiveTabColor = GetEnvironmentColor(EnvironmentPropertyId.TabButtonViewActiveTabColor);
        IdleTextColor = GetEnvironmentColor(EnvironmentPropertyId.TabButtonViewIdleTextColor);
        Refresh();
    }

    public void Refresh()
    {
        IndicatorSelected.SetColor(ActiveTabColor);
        SelectedTitle.SetColor(ActiveTextColor);
        NotSelectedTitle.SetColor(IdleTextColor);
    }

    public override void SetSelected(bool isSelected)
    {
        SelectedTab.SetActive(isSelected);
        NotSelectedTab.SetActive(!isSelected);
    }

    public override void SetText(string title)
    {
        SelectedTitle?.Text = title;
        NotSelectedTitle?.Text = title;
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.TabButtonView))
            Invalidate();
    }
}
