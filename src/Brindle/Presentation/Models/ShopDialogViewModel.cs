namespace Kestrova.Common.Presentation.Models;

/// <summary>Asks for the shop dialog.</summary>
public sealed class ShopDialogViewModel
{
    /// <summary>Stands in place of the dialog's own title, unless it is empty.</summary>
    public string? Title { get; set; }
}
