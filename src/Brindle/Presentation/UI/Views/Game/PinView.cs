using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The shape of a pin: a capsule with a tip below, in the style's colours or in given ones.</summary>
public sealed class PinView : StyledView
{
    public const float BodyHeight = 76;

    private const float TipHeight = 14;
    private const float TipSize = 30;

    private Panel _body = null!;
    private Panel _tip = null!;
    private ColorGradient? _ownGradient;

    public PinView()
        : base(StyleGroupId.PinView)
    {
    }

    public ColorGradient PinGradient { get; private set; } = new(Color.White, Color.White);

    /// <summary>The capsule, for whatever is to be seen on it.</summary>
    public SceneObject Body => _body.Object;

    /// <summary>The tip points at the middle of the parent.</summary>
    public static PinView Build(SceneObject parent)
    {
        var root = new SceneObject("Pin", parent);
        root.Transform.Center(0, 0);
        var tip = Kit.Surface(root, Color.White, 5, "Tip");
        tip.Transform.Center(TipSize, TipSize, 0, TipSize * 0.7f);
        tip.Transform.LocalEulerAngles = new(0, 0, 45);
        var body = Kit.Surface(root, Color.White, BodyHeight / 2, "Body");
        (body.CatchesPointer, body.Shadow) = (true, new(Color.Black.WithAlpha(0.22f), 5, 16));
        return root.Add<PinView>(pin => (pin._body, pin._tip) = (body, tip));
    }

    /// <summary>Paints it in other colours than the style's; none gives those back.</summary>
    public void SetGradient(ColorGradient? gradient)
    {
        _ownGradient = gradient;
        Refresh();
    }

    /// <summary>The body may lean to a side while the tip stays.</summary>
    public void SetBody(float width, float lean) => _body.Transform.Center(width, BodyHeight, lean, TipHeight + BodyHeight / 2);

    public override void Invalidate()
    {
        PinGradient = GetEnvironmentGradient(EnvironmentPropertyId.PinViewPinGradient);
        Refresh();
    }

    public void Refresh()
    {
        _body.Gradient = _ownGradient ?? PinGradient;
        _tip.Color = _body.Gradient.Evaluate(1);
    }
}
