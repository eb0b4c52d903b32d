/*
 * Builds and fills one line of a private chat: a column with the sender's name over a bubble that
 * is as wide as its text, up to a limit. Build makes the empty parts once through Template, and
 * SetMessage sets text, side and colour anew on each call, so that one view can show another
 * message later.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What somebody said in a private room: the friend on the left, the player on the right.</summary>
public sealed class LobbyChatMessageView : View
{
    private const float MaxTextWidth = 640;
    private const float Inset = 32;

    private ColumnLayout _column = null!;
    private Panel _bubble = null!;
    private TextLabel _senderName = null!;
    private TextLabel _message = null!;
    private LayoutElement _messageSize = null!;

    public static Template<LobbyChatMessageView> Template { get; } = new(Build);

    public void SetMessage(string senderName, string message, bool isMe)
    {
        _column.Alignment = new(isMe ? 1 : 0, 0);
        _bubble.Color = isMe ? Palette.PrimarySoft : Palette.Track;
        _senderName.Text = senderName;
        // The player's own messages go without a name, and an empty name is hidden too.
        _senderName.Object.SetActive(!isMe && senderName.Length > 0);
        (_message.Text, _message.Wrap) = (message, false);
        // Measured while wrapping is off, so this is the width of the whole text on one line: 300
        // gives 301, while 900 is held at 640 and breaks into lines once wrapping is on again.
        _messageSize.PreferredSize = new(MathF.Min(_message.PreferredSize.X + 1, MaxTextWidth), -1);
        _message.Wrap = true;
    }

    private static LobbyChatMessageView Build(SceneObject parent)
    {
        var item = new SceneObject("ChatMessage", parent);
        var column = item.Add<ColumnLayout>(static column => (column.Spacing, column.StretchAcross) = (4, false));
        var name = Kit.Text(item, string.Empty, Kit.FontSize.Caption, FontFace.Medium, Palette.MutedInk, HorizontalAlign.Left);
        var bubble = Kit.Surface(item, Palette.Track, 36, "Bubble");
        bubble.Object.Add<ColumnLayout>(static column => (column.Padding, column.StretchAcross) = (new(Inset, 14, Inset, 16), false));
        var message = Kit.Text(bubble.Object, string.Empty, align: HorizontalAlign.Left);
        message.CutsOff = true;
        var size = message.Object.Add<LayoutElement>();
        return item.Add<LobbyChatMessageView>(view =>
            (view._column, view._bubble, view._senderName, view._message, view._messageSize) = (column, bubble, name, message, size));
    }
}
