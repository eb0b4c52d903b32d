using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The base of everything that can be tapped: it clicks audibly, tells its one listener, and comes and goes with an animation.</summary>
public abstract class AbstractButton : View
{
    private const float DisabledAlpha = 0.4f;

    /// <summary>Receives the taps.</summary>
    public Button? SelfButton { get; set; }

    /// <summary>What is shown and hidden where no animations do it.</summary>
    public SceneObject? Content { get; set; }

    public AbstractAnimation? EnterAnimation { get; set; }

    public AbstractAnimation? ExitAnimation { get; set; }

    /// <summary>Fades while the button does not react.</summary>
    public CanvasGroup? DisabledLook { get; set; }

    public Action<AbstractButton>? OnClickListener
    {
        get;
        set
        {
            field = value;
            SelfButton?.IsAwaited = value is not null;
        }
    }

    /// <summary>What was last asked for; set it only while building, to say how the button begins.</summary>
    public bool IsVisible { get; set; } = true;

    public bool IsInteractable
    {
        get => SelfButton!.Interactable;
        set
        {
            SelfButton!.Interactable = value;
            if (DisabledLook is not null)
                DisabledLook.Alpha = value ? 1 : DisabledAlpha;
        }
    }

    public void Show() => SetVisible(true);

    public void Hide() => SetVisible(false);

    public void SetVisible(bool visible)
    {
        var changed = IsVisible != visible;
        IsVisible = visible;
        if (changed && EnterAnimation is not null && ExitAnimation is not null)
            AnimationsUtils.CreateTransition(EnterAnimation, ExitAnimation, visible).Run();
        else
            Content?.SetActive(visible);
    }

    public virtual void SetInteractable(bool isInteractable)
    {
        if (SelfButton is not null)
            IsInteractable = isInteractable;
    }

    public virtual void SetText(string text) =>
        throw new NotImplementedException("Your class must implement the logic for SetText method before you can use it.");

    public virtual void SetSelected(bool selected) =>
        throw new NotImplementedException("Your class must implement the logic for SetSelected method before you can use it.");

    protected virtual void PlayOnClickSfx() => GetAudio()?.PlayAbstractButtonClickSfx();

    protected override void OnStartView()
    {
        if (SelfButton is null)
            return;
        SelfButton.IsAwaited = OnClickListener is not null;
        SelfButton.Clicked += OnClick;
    }

    protected override void OnDestroyView()
    {
        if (SelfButton is not null)
            SelfButton.Clicked -= OnClick;
    }

    private void OnClick()
    {
        PlayOnClickSfx();
        OnClickListener?.Invoke(this);
    }
}
