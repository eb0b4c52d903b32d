/*
 * Shows a round of theme-coloured "VS" between two players. Build makes the face, text and
 * gradient effect but leaves the theme's colours to Invalidate, which reads them from the
 * environment into the properties and then calls Refresh to paint them.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The badge between two players.</summary>
public sealed class VersusIconView() : StyledView(StyleGroupId.VersusIconView)
{
    private const float Size = 104;

    private GradientEffect _background = null!;
    private TextLabel _vsText = null!;

    /// <summary>
    /// Null until the first Invalidate.
    /// </summary>
    public ColorGradient? BackgroundGradient { get; private set; }

    public Color TextColor { get; private set; }

    public static VersusIconView Build(SceneObject parent)
    {
        var face = Kit.Surface(parent, Color.White, name: "Versus");
        face.Transform.Center(Size, Size);
        (face.BorderWidth, face.BorderColor) = (6, Palette.Card);
        var text = Kit.Text(face.Object, "VS", Kit.FontSize.Body, FontFace.Bold);
        return face.Object.Add<VersusIconView>(view => (view._background, view._vsText) = (face.Object.Add<GradientEffect>(), text));
    }

    public override void Invalidate()
    {
        BackgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.VersusIconViewBackgroundGradient);
        TextColor = GetEnvironmentColor(EnvironmentPropertyId.VersusIconViewTextColor);
        // Must come after both reads, as Refresh paints only what the properties hold.
        Refresh();
    }

    /// <summary>
    /// Paints the stored values again without asking the environment, so a theme change needs
    /// Invalidate instead.
    /// </summary>
    public void Refresh()
    {
        _background.SetGradient(BackgroundGradient);
        _vsText.SetColor(TextColor);
    }
}
