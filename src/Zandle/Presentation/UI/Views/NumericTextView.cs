using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A number with its digits in groups, as the player's language writes them.</summary>
public sealed class NumericTextView : View
{
    public TextLabel? Text { get; set; }

    /// <summary>Fills its parent, and shrinks for long numbers.</summary>
    public static NumericTextView Build(SceneObject parent, FontFace face, float fontSize, Color color)
    {
        var number = new SceneObject("Number", parent);
        var label = number.Add<TextLabel>(label =>
            (label.Text, label.Face, label.FontSize, label.MinFontSize, label.Color) = ("0", face, fontSize, fontSize * 0.5f, color));
        return number.Add<NumericTextView>(view => view.Text = label);
    }

    public void SetNumericText(int number)
    {
        if (Text is not null)
            Text.Text = number.ToReadableNumber();
    }
}
