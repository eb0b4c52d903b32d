namespace Kestrova.Common.Presentation.Models;

/// <summary>What a dialog with choices offers.</summary>
/// <param name="title">Its heading, in the player's language.</param>
/// <param name="choices">The rows from top to bottom.</param>
/// <param name="selectedItemId">The row that is marked at first.</param>
/// <param name="reqestCode">The opener's own number, handed back with the answer.</param>
public sealed class ChoicesDialogViewModel(string title, List<ChoiceViewModel> choices, int selectedItemId, int reqestCode)
{
    public string Title { get; } = title;

    public List<ChoiceViewModel> Choices { get; } = choices;

    public int SelectedItemId { get; } = selectedItemId;

    public int ReqestCode { get; } = reqestCode;

    /// <summary>Takes the first row that is picked for the answer.</summary>
    public bool AutoCloseChoicesDialogOnItemPick { get; set; }
}
