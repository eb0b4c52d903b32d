/*
 * Builds the pill that holds a balance and colours it from the current style. Build returns the
 * row object rather than the view, so that callers can add their parts to it. Invalidate reads the
 * style's colours into fields, and Refresh puts those on the panel.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The pill on which a balance stands.</summary>
public sealed class BalanceLayout() : StyledView(StyleGroupId.BalanceLayout)
{
    /// <summary>
    /// Both fields point to the same panel: one is used for its fill, the other for its border.
    /// </summary>
    private Graphic _background = null!;
    private Panel _outline = null!;
    private Color _backgroundColor;
    private Color _outlineColor;

    /// <returns>Where the balance's parts lie side by side.</returns>
    public static SceneObject Build(SceneObject parent, float height, string name)
    {
        var face = Kit.Surface(parent, Palette.Card, name: name);
        (face.Shadow, face.CatchesPointer, face.BorderWidth) = (new(Palette.Shadow, 6, 20), true, 2);
        Kit.FitWidth(face.Object, height, 150, 420, 18);
        face.Object.Add<BalanceLayout>(view => (view._background, view._outline) = (face, face));
        return face.Object;
    }

    /// <summary>
    /// Paints the stored colours without reading the style again, so they are only meaningful after
    /// Invalidate has run.
    /// </summary>
    public void Refresh()
    {
        _background.SetColor(_backgroundColor);
        _outline.BorderColor = _outlineColor;
    }

    public override void Invalidate()
    {
        base.Invalidate();
        _backgroundColor = GetEnvironmentColor(EnvironmentPropertyId.BalanceLayoutBackgroundColor);
        _outlineColor = GetEnvironmentColor(EnvironmentPropertyId.BalanceLayoutOutlineColor);
        Refresh();
    }
}
