using System.Collections;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A part of the screen that fades in and out. Hidden at first; asking for what is so already costs nothing.</summary>
public sealed class FadingPart
{
    private readonly SceneObject _content;
    private readonly AbstractAnimation _enterAnimation;
    private readonly AbstractAnimation _exitAnimation;

    public FadingPart(SceneObject content)
    {
        _content = content;
        (_enterAnimation, _exitAnimation) = Kit.FadeTransition(content);
        content.SetActive(false);
    }

    public bool IsVisible { get; private set; }

    public IEnumerator SetVisible(bool visible)
    {
        if (IsVisible == visible)
            yield break;

        IsVisible = visible;
        if (visible)
            _content.SetActive(true);
        yield return AnimationsUtils.CreateTransition(_enterAnimation, _exitAnimation, visible);
        _content.SetActive(IsVisible);
    }
}
