/*
 * Keeps the row's on or off state and hands it to the switch, which does the showing; icon and
 * title colours wait for Refresh.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A row of the settings with a switch.</summary>
public class SettingsSwitchItemView : AbstractButton
{
    public Graphic? Icon { get; set; }

    public Graphic? Title { get; set; }

    public SwitchView Switch { get; set; } = null!;

    public Color IconColor { get; set; }

    public Color TitleColor { get; set; }

    public bool IsSelected { get; private set; }

    public override void SetSelected(bool selected)
    {
        IsSelected = selected;
        Switch.SetSelected(selected);
    }

    public void Refresh()
    {
        Icon.SetColor(IconColor);
        Title.SetColor(TitleColor);
        // Hands the stored state to the switch again, which is off until SetSelected has been
        // called with true.
        SetSelected(IsSelected);
    }

    protected override void PlayOnClickSfx() => GetAudio()?.PlayToggleButtonClickSfx();
}
