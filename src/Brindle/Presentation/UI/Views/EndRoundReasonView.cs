using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Tells across the table why the round is over.</summary>
public sealed class EndRoundReasonView : View
{
    private SceneObject _content = null!;
    private LocalizedText _reason = null!;
    private AbstractAnimation _enterAnimation = null!;
    private AbstractAnimation _exitAnimation = null!;

    public bool IsVisible { get; private set; }

    /// <summary>Lies a little below the middle of its parent.</summary>
    public static EndRoundReasonView Build(SceneObject parent)
    {
        var item = new SceneObject("EndRoundReason", parent);
        item.Transform.Center(860, 132, 0, -60);
        var content = new SceneObject("Content", item);
        content.SetActive(false);
        var face = Kit.Surface(content, Color.White, name: "Face");
        (face.Gradient, face.Shadow) = (Palette.PrimaryGradient, new(Palette.Shadow, 12, 40));
        Kit.FitWidth(face.Object, 132, 320, 860, 64);
        var reason = Kit.Text(face.Object, string.Empty, Kit.FontSize.Title, FontFace.Bold, Palette.OnColor);
        var (enter, exit) = Kit.PopTransition(content, face.Object);
        return item.Add<EndRoundReasonView>(view =>
            (view._content, view._reason, view._enterAnimation, view._exitAnimation) = (content, reason.Object.Get<LocalizedText>()!, enter, exit));
    }

    public void SetReason(string reason) => _reason.SetLocalizedText(reason);

    public void SetVisible(bool visible)
    {
        if (IsVisible == visible)
            return;

        IsVisible = visible;
        if (visible)
            _content.SetActive(true);
        var transition = AnimationsUtils.CreateTransition(_enterAnimation, _exitAnimation, visible);
        transition.OnCompleted += _ => _content.SetActive(IsVisible);
        transition.Run();
    }
}
