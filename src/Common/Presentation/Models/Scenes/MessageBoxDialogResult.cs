/*
 * Carries the pressed button back together with the request code, by which the opener tells its
 * message boxes apart.
 */
namespace Kestrova.Common.Presentation.Models.Scenes;

/// <summary>How a message box was answered.</summary>
public readonly record struct MessageBoxDialogResult(DialogResultVariant Variant, int RequestCode)
{
    public bool IsPositive => Variant == DialogResultVariant.Positive;

    public bool IsNegative => Variant == DialogResultVariant.Negative;

    public bool IsNone => Variant == DialogResultVariant.None;
}
