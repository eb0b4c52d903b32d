/*
 * Builds the chat panel: a dimmed area behind a card with a grid for emoji, a grid for phrases and
 * a line with a text field and a send button. Build leaves both grids empty and exposes their
 * transforms as containers for the messages. Everything visible lies under a content node, which
 * Appear hides and later switches, while the outer item that carries the view is left alone.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class ChatPannelView
{
    private const float Width = 1024;
    private const float Inset = 44;
    /// <summary>
    /// 1024 - 2 * 44 = 936, the width shared by the grids and the input line.
    /// </summary>
    private const float InnerWidth = Width - 2 * Inset;
    private const float Spacing = 16;

    /// <summary>The banner's place below the panel is darkened too.</summary>
    private const float BelowParent = 400;
    private const int EmojiColumns = 7;
    private const int PhraseColumns = 2;

    private TouchView _dim = null!;
    private AbstractButton _btnClose = null!;
    private AbstractButton _btnSend = null!;
    private TextField _messageInput = null!;

    public Transform EmojiMessagesContainer { get; private set; } = null!;

    public Transform LocalizedMessagesContainer { get; private set; } = null!;

    /// <summary>Covers its parent while it is open; the card lies on the lower edge.</summary>
    public static ChatPannelView Build(SceneObject parent)
    {
        var item = new SceneObject("ChatPanel", parent);
        var content = new SceneObject("Content", item);
        var shade = Kit.Surface(content, Palette.Shade, 0, "Dim");
        shade.CatchesPointer = true;
        // The negative bottom inset stretches the shade 400 past the parent's lower edge.
        shade.Transform.Fill(bottom: -BelowParent);
        var dim = shade.Object.Add<TouchView>();

        var card = Kit.Card(content, 56);
        card.Transform.Place(new(0.5f, 0), Width, 600, 0, 28);
        // The top padding of 96 equals the close button's height and keeps the first grid clear of
        // it.
        card.Add<ColumnLayout>(static column => (column.Padding, column.Spacing, column.StretchAcross) = (new(Inset, 96, Inset, Inset), 28, false));
        card.Add<ContentFitter>();
        var close = Kit.DialogCloseButton(card);
        close.Transform.Place(Vector2.One, 96, 96, -8, -4);
        var emoji = Grid(card, "Emoji", EmojiColumns, EmojiMessageView.Size);
        var phrases = Grid(card, "Phrases", PhraseColumns, LocalizedMessageView.Height);

        var line = new SceneObject("Line", card);
        line.Add<LayoutElement>(static element => element.PreferredSize = new(InnerWidth, 116));
        var input = Kit.TextField(line, StringId.TableChatInputHint);
        // Leaves 116 + 16 = 132 free on the right for the send button and the gap before it; a
        // change of the button's size has to be made here too.
        input.Transform.Fill(right: 116 + Spacing);
        var send = Kit.RoundButton(line, Icons.Send, 116);
        send.Transform.Place(new(1, 0.5f), 116, 116);

        return item.Add<ChatPannelView>(view =>
        {
            (view._dim, view._btnClose, view._btnSend, view._messageInput) = (dim, close, send, input);
            // Appear also switches the content off, so a new panel starts closed until
            // SetVisible(true).
            view.Appear(content, Kit.PopTransition(content, card));
            (view.EmojiMessagesContainer, view.LocalizedMessagesContainer) = (emoji.Transform, phrases.Transform);
        });
    }

    /// <summary>
    /// The cell width is what remains after the gaps, split evenly: seven columns give (936 - 6 *
    /// 16) / 7 = 120, two give (936 - 16) / 2 = 460.
    /// </summary>
    private static SceneObject Grid(SceneObject card, string name, int columns, float height)
    {
        var grid = new SceneObject(name, card);
        var width = (InnerWidth - (columns - 1) * Spacing) / columns;
        grid.Add<GridLayout>(layout => (layout.Columns, layout.CellSize, layout.Spacing) = (columns, new(width, height), Spacing));
        return grid;
    }
}
