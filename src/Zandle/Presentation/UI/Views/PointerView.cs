/*
 * Brings the hand in and out with two animations and keeps in _visible whether it is shown. Show
 * and Hide are routines to wait for, SetVisible runs a transition without handing it back, and
 * Destroy is final. Show, Hide and Destroy first stop whatever is playing, so that an old
 * animation does not work against the new one.
 */
using System.Collections;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A hand that shows where to tap.</summary>
public sealed partial class PointerView : View
{
    private bool _visible;
    private SceneObject _content = null!;
    private AbstractAnimation _enterAnimation = null!;
    private AbstractAnimation _exitAnimation = null!;

    /// <summary>The digit that it points at, for whoever made it.</summary>
    public int Id { get; set; }

    public IEnumerator Show()
    {
        StopAnimations();
        _visible = true;
        yield return _enterAnimation.Begin();
        _content.SetActive(true);
    }

    public IEnumerator Hide()
    {
        StopAnimations();
        // A pointer that is not shown skips the animation and is only switched off.
        if (_visible)
            yield return _exitAnimation.Begin();
        _visible = false;
        _content.SetActive(false);
    }

    public void SetVisible(bool visible)
    {
        var changed = _visible != visible;
        _visible = visible;
        // Without a change nothing is played, but the content is still brought in line.
        if (changed)
            AnimationsUtils.CreateTransition(_enterAnimation, _exitAnimation, visible).Run();
        else
            _content.SetActive(visible);
    }

    /// <summary>Goes away for good, softly when it can be seen.</summary>
    public void Destroy()
    {
        StopAnimations();
        // The routine needs an active object to run on; otherwise the pointer goes at once.
        if (Object.IsActiveInHierarchy)
            StartRoutine(Leave());
        else
            Object.Destroy();
    }

    private IEnumerator Leave()
    {
        if (_visible)
            yield return _exitAnimation.Begin();
        Object.Destroy();
    }

    private void StopAnimations()
    {
        _enterAnimation.StopIfPlaying();
        _exitAnimation.StopIfPlaying();
    }
}
