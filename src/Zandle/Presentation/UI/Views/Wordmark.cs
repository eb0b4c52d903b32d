using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The game's name and slogan. The screens of the start have them in one place, so that they seem to be one screen.</summary>
internal static class Wordmark
{
    public const float GlideSeconds = 0.35f;

    private const float StartSize = 190;
    private const float StartHeight = 120;
    private const float SloganDistance = 132;

    public static void Build(SceneObject parent)
    {
        Name(parent, StartSize).Transform.Center(Kit.ContentWidth, 230, 0, StartHeight);
        Slogan(parent).Transform.Center(Kit.ContentWidth, 70, 0, StartHeight - SloganDistance);
    }

    /// <summary>The smaller one that stands over a page.</summary>
    /// <param name="at">Where on the screen, as a share of its height.</param>
    /// <param name="glide">Has it come from where the start has it.</param>
    public static void BuildHeading(SceneObject screen, float at, Arrival? glide)
    {
        const float size = 150;
        const float sloganDistance = 104;
        var (name, slogan) = (Name(screen, size).Transform, Slogan(screen).Transform);
        name.Place(new(0.5f, at), Kit.ContentWidth, 190);
        slogan.Place(new(0.5f, at), Kit.ContentWidth, 70, 0, -sloganDistance);
        name.Pivot = slogan.Pivot = new(0.5f);
        glide?.Add(0, GlideSeconds, left =>
        {
            var way = (0.5f - at) * screen.Transform.Height + StartHeight;
            name.AnchoredPosition = new(0, way * left);
            name.LocalScale = new(new Vector2(1 + (StartSize / size - 1) * left), 1);
            slogan.AnchoredPosition = new(0, -sloganDistance + (way + sloganDistance - SloganDistance) * left);
        });
    }

    private static TextLabel Name(SceneObject parent, float size) => Kit.Text(parent, StringId.GameTitle, size, FontFace.Bold, Palette.Primary);

    private static TextLabel Slogan(SceneObject parent) => Kit.Text(parent, StringId.GameSlogan, Kit.FontSize.Body, color: Palette.MutedInk);
}
