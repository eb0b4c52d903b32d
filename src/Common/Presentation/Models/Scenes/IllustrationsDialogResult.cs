namespace Kestrova.Common.Presentation.Models.Scenes;

/// <summary>Whether the pages were read to the end.</summary>
public sealed record IllustrationsDialogResult(DialogResultVariant Variant, int RequestCode)
{
    public bool IsPositive => Variant == DialogResultVariant.Positive;

    public bool IsNegative => Variant == DialogResultVariant.Negative;

    public bool IsNone => Variant == DialogResultVariant.None;
}
