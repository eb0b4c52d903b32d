using System.Collections;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets;

/// <summary>Shows short notices one after another. While too many wait, or while it is switched off, further ones are dropped.</summary>
public sealed class GameConsoleMessenger : Component
{
    private Routine? _prevMessageRoutine;

    public int MaxMessages { get; set; } = 3;

    /// <summary>Notices that wait or are being read.</summary>
    public int CurrentMessages { get; private set; }

    public bool IsFull => CurrentMessages >= MaxMessages;

    public bool IsMessangerEnabled { get; set; } = true;

    public void SetMessangerEnabled(bool enabled) => IsMessangerEnabled = enabled;

    public void ShowMessage(string text, float seconds)
    {
        if (IsFull || !IsMessangerEnabled)
            return;

        CurrentMessages++;
        _prevMessageRoutine = StartRoutine(ShowMessageTask(text, seconds, _prevMessageRoutine));
    }

    /// <summary>Hiding the table stops its routines, and with them every notice.</summary>
    protected override void OnDisabled()
    {
        (CurrentMessages, _prevMessageRoutine) = (0, null);
        foreach (var notice in Object.Children.ToArray())
            notice.Destroy();
    }

    private IEnumerator ShowMessageTask(string text, float seconds, Routine? previous)
    {
        yield return previous;
        var view = ConsoleMessageView.Template.Create(Object, view => view.SetMessage(text));
        yield return view.EnterAnimation.Begin();
        yield return new WaitSeconds(seconds);
        CurrentMessages = Math.Max(CurrentMessages - 1, 0);
        yield return view.ExitAnimation.Begin();
        view.Object.Destroy();
    }
}
