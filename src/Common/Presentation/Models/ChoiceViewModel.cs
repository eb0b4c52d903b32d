namespace Kestrova.Common.Presentation.Models;

/// <summary>One of several things to choose from.</summary>
/// <param name="Id">Unique within one dialog.</param>
/// <param name="Name">What its row says.</param>
/// <param name="WarningMessage">What to know before choosing it, if anything.</param>
public sealed record ChoiceViewModel(int Id, string Name, string? WarningMessage)
{
    public static ChoiceViewModel None => new(0, string.Empty, null) { IsNone = true };

    public bool IsNone { get; private init; }
}
