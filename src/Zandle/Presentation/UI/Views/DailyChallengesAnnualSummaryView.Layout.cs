/*
 * Lays out a year as a title above a grid of months, and hands the title and the grid's transform
 * to the view, whose adapter is given that transform for the month cards.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class DailyChallengesAnnualSummaryView
{
    private const int Columns = 3;
    private const float Gap = 24;

    public static Template<DailyChallengesAnnualSummaryView> Template { get; } = new(static parent =>
    {
        var year = new SceneObject("Year", parent);
        year.Add<ColumnLayout>(static column => column.Spacing = 16);
        year.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, -1));
        var title = Kit.Text(year, string.Empty, Kit.FontSize.Button, FontFace.Bold, align: HorizontalAlign.Left);
        var months = new SceneObject("Months", year);
        months.Add<GridLayout>(static grid =>
        {
            (grid.Columns, grid.Spacing, grid.Alignment) = (Columns, Gap, Vector2.Zero);
            // Shares the content width among the columns after taking off the gaps between them: a
            // width of 1000 would give (1000 - 2 * 24) / 3, about 317 for each.
            grid.CellSize = new((Kit.ContentWidth - (Columns - 1) * Gap) / Columns, DailyChallengesMonthlySummaryView.Height);
        });
        return year.Add<DailyChallengesAnnualSummaryView>(view => (view._year, view._months) = (title, months.Transform));
    });
}
