using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The game's name and slogan. The screens of the start have them in one place, so that they seem to be one screen.</summary>
internal static class Wordmark
{
    public static void Build(SceneObject parent)
    {
        Kit.Text(parent, StringId.GameTitle, 190, FontFace.Bold, Palette.Primary).Transform.Center(Kit.ContentWidth, 230, 0, 120);
        Kit.Text(parent, StringId.GameSlogan, Kit.FontSize.Body, color: Palette.MutedInk).Transform.Center(Kit.ContentWidth, 70, 0, -12);
    }
}
