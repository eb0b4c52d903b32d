/*
 * Shows or hides Content by playing one of two animations, and passes a press of BtnClose to
 * OnCloseClickListener together with the view. The press alone hides nothing: the listener has to
 * call SetActive(false) for that.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A panel about the swap hint that the player can close.</summary>
public sealed class SwapHintView : View
{
    private bool _active;

    public AbstractAnimation EnterAnimation { get; set; } = null!;

    public AbstractAnimation ExitAnimation { get; set; } = null!;

    public SceneObject Content { get; set; } = null!;

    public Button BtnClose { get; set; } = null!;

    public Action<SwapHintView>? OnCloseClickListener { get; set; }

    public void SetActive(bool active)
    {
        if (active == _active)
            return;
        _active = active;
        if (active)
        {
            // The exit's callback switches Content off. It is cleared before the stop, so that
            // reopening during the exit cannot hide what is shown next.
            ExitAnimation.WithOnCompleteCallback(null);
            ExitAnimation.StopIfPlaying();
            Content.SetActive(true);
            EnterAnimation.Play();
        }
        else
        {
            ExitAnimation.Play(() => Content.SetActive(false));
        }
    }

    protected override void OnCreateView() => BtnClose.Clicked += () => OnCloseClickListener?.Invoke(this);
}
