/*
 * Builds a card with a title above a grid of awards. The view receives the title label and the
 * grid's transform here, and needs both before Initialize and SetData can use them.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class EventAwardsBlockView
{
    private const int Columns = 2;

    public static Template<EventAwardsBlockView> Template { get; } = new(static parent =>
    {
        var card = Kit.Card(parent);
        card.Add<ColumnLayout>(static column => (column.Padding, column.Spacing) = (new(36, 40, 36, 40), 32));
        card.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, -1));
        var title = Kit.Text(card, string.Empty, Kit.FontSize.Button, FontFace.Bold);
        var awards = new SceneObject("Awards", card);
        // A row takes two award widths and one gap of 24, which has to fit inside the card's
        // padding.
        awards.Add<GridLayout>(static grid => (grid.Columns, grid.CellSize, grid.Spacing) = (Columns, new(EventAwardView.Width, EventAwardView.Height), 24));
        return card.Add<EventAwardsBlockView>(view => (view._title, view._awards) = (title, awards.Transform));
    });
}
