/*
 * Connects the panel's controls to its owner. The text field's Submitted event and the send button
 * both lead through SubmitTyped to SubmitMessage, and a touch on the dimmed area is reported as a
 * click on the close button.
 */
namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Ready-made phrases, emoji and a line to type in. Sending and closing are only reported.</summary>
public sealed partial class ChatPannelView : AppearingView
{
    public Action<string>? OnSubmitMessage { get; set; }

    public Action<AbstractButton>? OnBtnCloseClick
    {
        get => _btnClose.OnClickListener;
        set => _btnClose.OnClickListener = value;
    }

    public void SubmitMessage(string message)
    {
        // Without a listener the method returns before the field is cleared, so the typed text is
        // kept.
        if (message.Length == 0 || OnSubmitMessage is null)
            return;

        OnSubmitMessage(message);
        _messageInput.Text = string.Empty;
    }

    protected override void OnStartView()
    {
        _dim.OnTouchListener = _ => OnBtnCloseClick?.Invoke(_btnClose);
        _messageInput.Submitted += SubmitTyped;
        _btnSend.OnClickListener = _ => SubmitTyped();
    }

    private void SubmitTyped() => SubmitMessage(_messageInput.Text);
}
