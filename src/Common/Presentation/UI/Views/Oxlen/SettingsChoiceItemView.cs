using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A row of the settings that leads to a choice or another screen.</summary>
public class SettingsChoiceItemView : AbstractButton
{
    public const float TitleStart = 128;
    public const float ArrowRoom = 104;

    public Graphic? Icon { get; set; }

    public TextLabel? Title { get; set; }

    public Graphic? Arrow { get; set; }

    /// <summary>What is chosen at present.</summary>
    public TextLabel? Value { get; set; }

    /// <summary>A line below the title, for which both make room.</summary>
    public TextLabel? Note { get; set; }

    public Color IconColor { get; set; }

    public Color TitleColor { get; set; }

    public Color ArrowColor { get; set; }

    public void SetTitle(string title) => Title?.Text = title;

    public void SetValue(string value) => Value?.Text = value;

    /// <param name="note">None to take it away.</param>
    public void SetNote(string? note)
    {
        Note!.Text = note ?? string.Empty;
        Note.Object.SetActive(!string.IsNullOrEmpty(note));
        var raise = Note.Object.IsActive ? 44 : 0;
        Title!.Transform.Fill(TitleStart, 8, ArrowRoom + Value!.Transform.Width + 10, 8 + raise);
        Value.Transform.AnchoredPosition = Value.Transform.AnchoredPosition with { Y = raise / 2 };
    }

    public void Refresh()
    {
        Icon.SetColor(IconColor);
        Title.SetColor(TitleColor);
        Arrow.SetColor(ArrowColor);
    }

    protected override void PlayOnClickSfx() => GetAudio()?.PlayToggleButtonClickSfx();
}
