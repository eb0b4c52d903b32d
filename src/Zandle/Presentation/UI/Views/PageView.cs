using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A part of a screen that takes turns with others.</summary>
public sealed partial class PageView : View
{
    private SceneObject _content = null!;
    private AbstractAnimation _enterAnimation = null!;
    private AbstractAnimation _exitAnimation = null!;

    public bool IsVisible { get; private set; }

    /// <summary>The change is on its way; the caller may wait for its end.</summary>
    public TransitionOperation SetVisible(bool visible)
    {
        var transition = TransitionOperation.Completed;
        if (visible == IsVisible)
            _content.SetActive(visible);
        else
            transition = AnimationsUtils.CreateTransition(_enterAnimation, _exitAnimation, visible);
        IsVisible = visible;
        transition.Run();
        return transition;
    }
}
