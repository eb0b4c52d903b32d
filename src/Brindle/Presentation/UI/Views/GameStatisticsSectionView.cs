/*
 * Lays out a card with a header and a fixed grid of three rows by two columns of statistic items.
 * Build computes the places itself and creates all six items at once. SetValues later fills them
 * in list order and switches the spare ones off, so items are reused and not rebuilt.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What a player has achieved in one game, figure by figure.</summary>
public sealed class GameStatisticsSectionView : View
{
    private const int RowsCount = 3;
    private const int ColumnsCount = 2;
    private const float HeaderHeight = 84;
    private const float ItemHeight = 124;
    private const float Gap = 16;
    private const float Padding = 28;
    /// <summary>
    /// Comes to 28 + 84 + 3 × 140 + 28 = 560. The gap is counted once per row because it lies above
    /// each row, the first one included.
    /// </summary>
    private const float Height = Padding + HeaderHeight + RowsCount * (ItemHeight + Gap) + Padding;

    private LabelHeaderView _headerView = null!;
    private GameStatisticItemView[] _valuesViews = [];

    /// <summary>In a column it asks for the room that it needs.</summary>
    public static GameStatisticsSectionView Build(SceneObject parent, float width = Kit.ContentWidth)
    {
        var card = Kit.Card(parent);
        card.Add<LayoutElement>(element => element.PreferredSize = new(width, Height));
        var header = BuildHeader(card);
        // Both paddings and the single gap between the columns are taken off first; a width of
        // 1000 gives items of 464.
        var itemWidth = (width - 2 * Padding - Gap) / ColumnsCount;
        // This query is lazy: the items are created when the spread at the end of Build runs
        // through it. Running through it a second time would create a second set on the card.
        var values = Enumerable.Range(0, RowsCount * ColumnsCount).Select(index =>
        {
            var item = GameStatisticItemView.Build(card, itemWidth, ItemHeight);
            var (row, column) = Math.DivRem(index, ColumnsCount);
            // Measured from the card's top left corner, with y negative downwards. For a width of
            // 1000, index 3 is row 1, column 1, and lands at x 508, y -268.
            item.Transform.Place(
                new(0, 1), itemWidth, ItemHeight, Padding + column * (itemWidth + Gap), -(Padding + HeaderHeight + Gap + row * (ItemHeight + Gap)));
            return item;
        });
        return card.Add<GameStatisticsSectionView>(view => (view._headerView, view._valuesViews) = (header, [.. values]));
    }

    public void SetHeader(string header) => _headerView.SetLabel(header);

    /// <summary>Of figures without a place, and of places without a figure, nothing is seen.</summary>
    public void SetValues(List<KeyValuePair<string, string>> values)
    {
        // Runs over the places, not the values: three values fill the first three items and hide
        // the rest, and a seventh value is never read.
        for (var i = 0; i < _valuesViews.Length; i++)
        {
            _valuesViews[i].Object.SetActive(i < values.Count);
            if (i < values.Count)
                _valuesViews[i].SetKeyAndValue(values[i].Key, values[i].Value);
        }
    }

    private static LabelHeaderView BuildHeader(SceneObject card)
    {
        var background = Kit.Surface(card, Color.White, 28, "Header");
        background.Transform.Top(HeaderHeight, Padding, Padding, Padding);
        var label = Kit.Text(background.Object, string.Empty, Kit.FontSize.Body, FontFace.Medium, align: HorizontalAlign.Left);
        label.Transform.Fill(32, 0, 32);
        return background.Object.Add<LabelHeaderView>(view => (view.Label, view.Background) = (label, background));
    }
}
