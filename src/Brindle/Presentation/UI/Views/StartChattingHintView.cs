using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Invites the player to say something, beside the button for it.</summary>
public sealed class StartChattingHintView : AppearingView
{
    private TouchView _dim = null!;

    public Action<StartChattingHintView>? OnDimTouchListener { get; set; }

    /// <summary>Covers its parent, so that a touch anywhere puts it away; the hint itself lies above the point.</summary>
    /// <param name="tip">From the parent's lower right corner.</param>
    public static StartChattingHintView Build(SceneObject parent, Vector2 tip)
    {
        var item = new SceneObject("ChatHint", parent);
        var content = new SceneObject("Content", item);
        var touch = Kit.Surface(content, Color.Clear, 0, "Dim");
        touch.CatchesPointer = true;
        var dim = touch.Object.Add<TouchView>();

        var tail = Kit.Surface(content, Color.White, 6, "Tail");
        tail.Gradient = new(Palette.PrimaryGradient.Evaluate(1), Palette.PrimaryGradient.Evaluate(1));
        tail.Transform.Place(new(1, 0), 34, 34, tip.X, tip.Y);
        tail.Transform.Pivot = new(0.5f);
        tail.Transform.LocalEulerAngles = new(0, 0, 45);
        var face = Kit.Surface(content, Color.White, 36, "Face");
        (face.Gradient, face.Shadow) = (Palette.PrimaryGradient, new(Palette.Shadow, 10, 28));
        Kit.FitWidth(face.Object, 80, 180, 700, 40);
        face.Transform.Place(new(1, 0), 180, 80, tip.X + 80, tip.Y + 2);
        Kit.Text(face.Object, StringId.TableChatHintText, Kit.FontSize.Body, FontFace.Medium, Palette.OnColor);

        return item.Add<StartChattingHintView>(view =>
        {
            view._dim = dim;
            view.Appear(content, Kit.FadeTransition(content));
        });
    }

    protected override void OnCreateView() => _dim.OnTouchListener = _ => OnDimTouchListener?.Invoke(this);
}
