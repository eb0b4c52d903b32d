namespace Kestrova.Common.Presentation.Models;

/// <summary>What a message box says and offers. A button without a text is not shown.</summary>
public sealed class MessageBoxDialogViewModel
{
    public string? Title { get; set; }

    public string? Message { get; set; }

    public string? BtnPositive { get; set; }

    public string? BtnNegative { get; set; }

    /// <summary>Whether the positive answer destroys something, and must not look inviting.</summary>
    public bool IsDestructive { get; set; }

    /// <summary>The opener's own number, handed back with the answer.</summary>
    public int RequestCode { get; set; }

    public static MessageBoxDialogViewModel CreateChoice(
        string title, string message, string positiveAction, string negativeAction, int requestCode) => new()
        {
            Title = title,
            Message = message,
            BtnPositive = positiveAction,
            BtnNegative = negativeAction,
            RequestCode = requestCode,
        };

    public static MessageBoxDialogViewModel CreatePositive(string title, string message, string positiveAction, int requestCode) => new()
    {
        Title = title,
        Message = message,
        BtnPositive = positiveAction,
        RequestCode = requestCode,
    };

    public static MessageBoxDialogViewModel CreateNegative(string title, string message, string negativeAction, int requestCode) => new()
    {
        Title = title,
        Message = message,
        BtnNegative = negativeAction,
        RequestCode = requestCode,
    };
}
