/*
 * Puts a fixed row of statistic sections on a rounded ground with an outline. Build creates one
 * section for each entry of s_titles and fills it with a dash, and SetSection later replaces title
 * and value by position. The overview colours its own ground and outline in Invalidate and
 * Refresh; the sections look after their own colours.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A few of a player's figures side by side.</summary>
public sealed class PlayerStatisticsOverviewView() : StyledView(StyleGroupId.PlayerStatisticsOverviewView)
{
    public const float Height = 148;

    /// <summary>
    /// Sets both the number and the order of the sections: games at index 0, won at 1, lost at 2.
    /// Callers of SetSection depend on these positions.
    /// </summary>
    private static readonly StringId[] s_titles = [StringId.StatsGames, StringId.StatsWon, StringId.StatsLost];

    private PlayerStatisticSectionView[] _sections = [];
    private Graphic _background = null!;
    private Panel _outline = null!;

    public Color BackgroundColor { get; private set; }

    public Color OutlineColor { get; private set; }

    public int SectionsCount => _sections.Length;

    public static PlayerStatisticsOverviewView Build(SceneObject parent)
    {
        var background = Kit.Surface(parent, Color.White, 36, "StatisticsOverview");
        var row = new SceneObject("Sections", background.Object);
        row.Transform.Fill(6, 6, 6, 6);
        row.Add<RowLayout>(static row => row.Even = true);
        // A divider stands at the left of its section, so the first one goes without and three
        // sections get two lines.
        PlayerStatisticSectionView[] sections = [.. s_titles.Select((_, index) => PlayerStatisticSectionView.Build(row, hasDivider: index > 0))];
        var outline = Kit.Surface(background.Object, Color.White, 36, "Outline");
        (outline.Hollow, outline.BorderWidth) = (true, 3);
        return background.Object.Add<PlayerStatisticsOverviewView>(view =>
        {
            (view._sections, view._background, view._outline) = (sections, background, outline);
            // Runs after _sections is assigned. Before that the array is empty, and SetSection
            // would drop each title without a sign.
            for (var i = 0; i < s_titles.Length; i++)
                view.SetSection(i, s_titles[i], "–");
        });
    }

    /// <summary>
    /// An index past the last section is ignored, so a caller may offer more figures than there is
    /// room for. A negative index is not caught and throws.
    /// </summary>
    public void SetSection(int index, StringId title, string text)
    {
        if (index < _sections.Length)
            _sections[index].SetTitleAndValue(title, text);
    }

    public override void Invalidate()
    {
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerStatisticsOverviewViewBackgroundColor);
        OutlineColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerStatisticsOverviewViewOutlineColor);
        Refresh();
    }

    public void Refresh()
    {
        _background.SetColor(BackgroundColor);
        // The outline is hollow, so its colour goes to the border and not to the surface.
        _outline.BorderColor = OutlineColor;
    }
}
