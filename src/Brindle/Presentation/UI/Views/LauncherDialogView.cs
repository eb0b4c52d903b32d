/*
 * Puts the game's name, slogan and maker on the launcher and colours them from the environment.
 * Build sets the texts once and hands the three labels to the view. Invalidate reads the colours
 * into the public properties and ends with Refresh, which paints the labels from those properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The game's name, what it is about, and who made it.</summary>
public sealed class LauncherDialogView() : StyledView(StyleGroupId.LauncherDialogView)
{
    /// <summary>Where the name stands above the middle, so that the bar finds room below.</summary>
    private const float NameHeight = 120;

    private TextLabel _appName = null!;
    private TextLabel _slogan = null!;
    private TextLabel _createdBy = null!;

    public Color AppNameColor { get; private set; }

    public Color SloganColor { get; private set; }

    public Color CreatedByColor { get; private set; }

    public static LauncherDialogView Build(SceneObject parent)
    {
        var content = new SceneObject("Names", parent);
        content.Transform.Fill();
        var name = Kit.Text(content, StringId.GameTitle, 190, FontFace.Bold);
        name.Transform.Center(Kit.ContentWidth, 230, 0, NameHeight);
        var slogan = Kit.Text(content, StringId.GameSlogan);
        // The centre lies at 120 - 132 = -12, just below the middle, and moves along with
        // NameHeight.
        slogan.Transform.Center(Kit.ContentWidth, 70, 0, NameHeight - 132);
        // Two texts are joined here, so this label gets a finished string, while the name and the
        // slogan hand their StringId to Kit.Text.
        var maker = Kit.Text(content, $"{StringId.CreatedBy.ToText()} {StringId.KestrovaTitle.ToText()}", Kit.FontSize.Caption);
        maker.Transform.Bottom(60, 72);
        return content.Add<LauncherDialogView>(view => (view._appName, view._slogan, view._createdBy) = (name, slogan, maker));
    }

    /// <summary>
    /// The colours have to be read before Refresh, which looks only at the properties.
    /// </summary>
    public override void Invalidate()
    {
        AppNameColor = GetEnvironmentColor(EnvironmentPropertyId.LauncherDialogViewAppNameColor);
        SloganColor = GetEnvironmentColor(EnvironmentPropertyId.LauncherDialogViewSloganColor);
        CreatedByColor = GetEnvironmentColor(EnvironmentPropertyId.LauncherDialogViewCreatedByColor);
        Refresh();
    }

    /// <summary>
    /// Asks the environment for nothing: before the first Invalidate the properties still hold the
    /// default of Color.
    /// </summary>
    public void Refresh()
    {
        _appName.SetColor(AppNameColor);
        _slogan.SetColor(SloganColor);
        _createdBy.SetColor(CreatedByColor);
    }
}
