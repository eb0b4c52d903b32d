namespace Kestrova.Common.Presentation.Models.Scenes;

/// <summary>What was chosen; nothing when the player thought better of it.</summary>
public readonly record struct ChoicesDialogResult(ChoiceViewModel? Variant, int RequestCode)
{
    public bool IsNone => Variant is null or { IsNone: true };
}
