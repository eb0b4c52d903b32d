/*
 * Keeps a text label and the shadow label beneath it in step. Both SetText methods hand the text
 * to the two localizers, while the colour, gradient and picture setters go through Fill and
 * FillShadow. These assign the whole set of fill properties together, so a new kind of fill clears
 * the one before it.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A text over its shadow, each filled with a colour, a gradient or a picture.</summary>
public sealed class CustomTextView : View
{
    public TextLabel TextView { get; set; } = null!;

    public TextLabel ShadowView { get; set; } = null!;

    public LocalizedText LocalizedTextView { get; set; } = null!;

    public LocalizedText LocalizedShadowView { get; set; } = null!;

    /// <summary>Follows the language.</summary>
    public void SetText(StringId text)
    {
        LocalizedTextView.SetLocalizedText(text);
        LocalizedShadowView.SetLocalizedText(text);
    }

    /// <summary>Stays as it is in every language.</summary>
    public void SetText(string text)
    {
        LocalizedTextView.SetLocalizedText(text);
        LocalizedShadowView.SetLocalizedText(text);
    }

    public void SetTextColor(Color color) => Fill(color, null, null);

    public void SetTextGradient(ColorGradient gradient) => Fill(Color.White, gradient, null);

    /// <summary>
    /// White replaces an earlier colour, which would otherwise stay on the label beside the
    /// picture.
    /// </summary>
    public void SetTextTexture(Sprite texture) => Fill(Color.White, null, texture);

    public void SetShadowColor(Color color) => FillShadow(color, null);

    public void SetShadowTexture(Sprite texture) => FillShadow(Color.White, texture);

    /// <summary>
    /// A label takes the width only while it is active in the hierarchy. For a hidden one the call
    /// has no effect and the width is not kept, so it has to be set again after showing.
    /// </summary>
    public void SetOutlineWidth(float width)
    {
        if (TextView.Object.IsActiveInHierarchy)
            TextView.OutlineWidth = width;
        if (ShadowView.Object.IsActiveInHierarchy)
            ShadowView.OutlineWidth = width;
    }

    /// <summary>
    /// Touches the text alone; the shadow's outline follows the shadow's own fill.
    /// </summary>
    public void SetOutlineColor(Color color) => (TextView.OutlineColor, TextView.OutlineTexture) = (color, null);

    public void SetOutlineTexture(Sprite texture) => (TextView.OutlineColor, TextView.OutlineTexture) = (Color.White, texture);

    private void Fill(Color color, ColorGradient? gradient, Sprite? texture) =>
        (TextView.Color, TextView.Gradient, TextView.Texture) = (color, gradient, texture);

    private void FillShadow(Color color, Sprite? texture)
    {
        (ShadowView.Color, ShadowView.OutlineColor) = (color, color);
        (ShadowView.Texture, ShadowView.OutlineTexture) = (texture, texture);
    }
}
