using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>Which ad was shown, and whether the player has earned its reward.</summary>
public sealed record AdDialogResult(int RequestCode, AdType Type, string Placement, bool Success)
{
    /// <summary>For a dialog that closed without an answer.</summary>
    public static AdDialogResult Fail => new(-1, AdType.None, string.Empty, false);
}
