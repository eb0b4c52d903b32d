/*
 * Builds a notice whose capsule grows with its text, for use through Template. The view only
 * exposes its enter and exit animations and starts neither, so whoever shows the notice runs them.
 */
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One notice on a white capsule.</summary>
public sealed class ConsoleMessageView : View
{
    private const float Height = 80;
    private const float MaxWidth = 860;

    private TextLabel _text = null!;

    public static Template<ConsoleMessageView> Template { get; } = new(Build);

    public AbstractAnimation EnterAnimation { get; private set; } = null!;

    public AbstractAnimation ExitAnimation { get; private set; } = null!;

    public void SetMessage(string text) => _text.Text = text;

    private static ConsoleMessageView Build(SceneObject parent)
    {
        var face = Kit.Surface(parent, Palette.Card, name: "Notice");
        face.Shadow = new(Palette.Shadow, 8, 24);
        // The width follows the text between 160 and 860, with 44 as padding at the sides.
        Kit.FitWidth(face.Object, Height, 160, MaxWidth, 44);
        var text = Kit.Text(face.Object, string.Empty, Kit.FontSize.Body, FontFace.Medium);
        // The capsule is passed as both arguments, so it fades and pops as a whole.
        var (enter, exit) = Kit.PopTransition(face.Object, face.Object);
        return face.Object.Add<ConsoleMessageView>(view => (view._text, view.EnterAnimation, view.ExitAnimation) = (text, enter, exit));
    }
}
