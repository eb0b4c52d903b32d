/*
 * Builds a tappable surface with a picture on it and lets a caller change that picture by path.
 * The picture exists before the view does and is handed over while the view is set up, so SetEmoji
 * has its target.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>An emoji to send.</summary>
public sealed class EmojiMessageView : AbstractButton
{
    public const float Size = 112;

    private ImageView _emoji = null!;

    public static Template<EmojiMessageView> Template { get; } = new(Build);

    public void SetEmoji(string path) => _emoji.SetImage(path);

    private static EmojiMessageView Build(SceneObject parent)
    {
        var face = Kit.Surface(parent, Palette.Background.Evaluate(1), 32, "Emoji");
        face.CatchesPointer = true;
        var emoji = Kit.Picture(face.Object, 72, 72);
        return Kit.Tappable<EmojiMessageView>(face.Object, face.Object, view => view._emoji = emoji);
    }
}
