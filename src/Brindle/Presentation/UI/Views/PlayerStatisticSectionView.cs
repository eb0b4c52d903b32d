/*
 * Shows one figure with its title and takes its colours from the current environment. Build makes
 * white surfaces and plain labels; Invalidate then reads the four colours into the properties and
 * Refresh paints the parts with them. OnEnvironmentChanged starts that path again when a style
 * that matters here changes. The title is a localized string, the value is text ready to show.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One of the figures by which a player is judged at a glance.</summary>
public sealed class PlayerStatisticSectionView : View
{
    private TextLabel _title = null!;
    private TextLabel _value = null!;
    private Graphic _background = null!;
    /// <summary>
    /// Null where Build was called without a divider.
    /// </summary>
    private Graphic? _divider;

    public Color BackgroundColor { get; private set; }

    public Color DividerColor { get; private set; }

    public Color HeaderColor { get; private set; }

    public Color ValueColor { get; private set; }

    /// <param name="hasDivider">Whether a line parts it from the one before.</param>
    public static PlayerStatisticSectionView Build(SceneObject parent, bool hasDivider)
    {
        var background = Kit.Surface(parent, Color.White, 24, "Section");
        var value = Kit.Text(background.Object, "0", Kit.FontSize.Button, FontFace.Bold);
        value.Transform.Top(64, 18, 16, 16);
        var title = Kit.Text(background.Object, string.Empty, Kit.FontSize.Caption);
        title.Transform.Bottom(48, 16, 16, 16);
        var divider = hasDivider ? Kit.Surface(background.Object, Color.White, 0, "Divider") : null;
        // Stands on the left edge at half height, that is, on the side of the section before.
        divider?.Transform.Place(new(0, 0.5f), 2, 84);
        return background.Object.Add<PlayerStatisticSectionView>(
            view => (view._title, view._value, view._background, view._divider) = (title, value, background, divider));
    }

    public void SetTitleAndValue(StringId title, string value)
    {
        // Goes through the label's LocalizedText component instead of its Text, so the title is
        // given by id and not as finished words. The component has to be on the object that
        // Kit.Text made.
        _title.Object.Get<LocalizedText>()!.SetLocalizedText(title);
        _value.Text = value;
    }

    /// <summary>
    /// Reads before it paints: Refresh uses nothing but the stored properties, so the four
    /// assignments have to come first.
    /// </summary>
    public override void Invalidate()
    {
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerStatisticSectionViewBackgroundColor);
        DividerColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerStatisticSectionViewDividerColor);
        HeaderColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerStatisticSectionViewHeaderColor);
        ValueColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerStatisticSectionViewValueColor);
        Refresh();
    }

    /// <summary>
    /// Repaints with the colours last read. Called alone after a change of environment it would
    /// paint the old ones again; Invalidate is the way to get new ones.
    /// </summary>
    public void Refresh()
    {
        _background.SetColor(BackgroundColor);
        _divider.SetColor(DividerColor);
        _title.SetColor(HeaderColor);
        _value.SetColor(ValueColor);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        // Listens to the style of the surrounding overview as well as its own, so the sections are
        // recoloured when either changes. Changes to other groups are ignored.
        if (eventArgs.Concerns(StyleGroupId.PlayerStatisticSectionView) || eventArgs.Concerns(StyleGroupId.PlayerStatisticsOverviewView))
            Invalidate();
    }
}
