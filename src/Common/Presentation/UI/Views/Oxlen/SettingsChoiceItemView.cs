using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A row of the settings that leads to a choice or another screen.</summary>
public class SettingsChoiceItemView : AbstractButton
{
    public Graphic? Icon { get; set; }

    public TextLabel? Title { get; set; }

    public Graphic? Arrow { get; set; }

    public Color IconColor { get; set; }

    public Color TitleColor { get; set; }

    public Color ArrowColor { get; set; }

    public void SetTitle(string title) => Title?.Text = title;

    public void Refresh()
    {
        Icon.SetColor(IconColor);
        Title.SetColor(TitleColor);
        Arrow.SetColor(ArrowColor);
    }

    protected override void PlayOnClickSfx() => GetAudio()?.PlayToggleButtonClickSfx();
}
