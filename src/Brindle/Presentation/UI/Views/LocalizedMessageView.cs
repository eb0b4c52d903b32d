/*
 * Builds a tappable surface with a label kept 32 clear of either side. Template makes it with an
 * empty label; SetLocalizedText then puts the given string there as it is, looking up no
 * translation, so the caller must pass the finished phrase.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A phrase to send.</summary>
public sealed class LocalizedMessageView : AbstractButton
{
    public const float Height = 92;

    private TextLabel _text = null!;

    public static Template<LocalizedMessageView> Template { get; } = new(Build);

    public void SetLocalizedText(string text) => _text.Text = text;

    private static LocalizedMessageView Build(SceneObject parent)
    {
        var face = Kit.Surface(parent, Palette.PrimarySoft, name: "Phrase");
        face.CatchesPointer = true;
        var text = Kit.Text(face.Object, string.Empty, Kit.FontSize.Body, FontFace.Medium, Palette.Primary);
        text.Transform.Fill(32, 0, 32);
        return Kit.Tappable<LocalizedMessageView>(face.Object, face.Object, view => view._text = text);
    }
}
