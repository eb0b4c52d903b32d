/*
 * Keeps a label and its shadow in step: SetText writes to both, while each colour setter changes
 * its label and remembers the value in a property. Setting a property alone does not touch the
 * labels; OnCreateView applies them. Both labels must be assigned before that.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>An outlined text over a copy of it that serves as its shadow.</summary>
public sealed class OutlineTextView : View
{
    public float OutlineWidth { get; set; }

    public Color TextColor { get; set; } = Color.White;

    public Color OutlineColor { get; set; }

    public Color ShadowColor { get; set; }

    public TextLabel Text { get; set; } = null!;

    public TextLabel TextShadow { get; set; } = null!;

    public void SetText(string text) => Text.Text = TextShadow.Text = text;

    public void SetTextColor(Color color) => Text.Color = TextColor = color;

    public void SetOutlineColor(Color color) => Text.OutlineColor = OutlineColor = color;

    /// <summary>
    /// Letters and outline share one colour, so the shadow is a single flat shape.
    /// </summary>
    public void SetShadowColor(Color color) => TextShadow.Color = TextShadow.OutlineColor = ShadowColor = color;

    protected override void OnCreateView()
    {
        // An inactive label is passed over here and keeps the look it had.
        if (Text.Object.IsActive)
            (Text.OutlineWidth, Text.Color, Text.OutlineColor) = (OutlineWidth, TextColor, OutlineColor);
        if (TextShadow.Object.IsActive)
            (TextShadow.OutlineWidth, TextShadow.Color, TextShadow.OutlineColor) = (OutlineWidth, ShadowColor, ShadowColor);
    }
}
