using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Something over the table that comes and goes with an animation, and is in nobody's way while it is hidden.</summary>
public abstract class AppearingView : View
{
    private SceneObject _content = null!;
    private AbstractAnimation _enterAnimation = null!;
    private AbstractAnimation _exitAnimation = null!;

    public bool IsVisible { get; private set; }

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

    /// <summary>Sets what is shown and hidden, and hides it.</summary>
    protected void Appear(SceneObject content, (AbstractAnimation In, AbstractAnimation Out) animations)
    {
        (_content, _enterAnimation, _exitAnimation) = (content, animations.In, animations.Out);
        content.SetActive(false);
    }
}
