namespace Kestrova.Common.Presentation.Models;

/// <summary>A page with a picture, and what it tells.</summary>
public sealed record IllustrationViewModel(string IllustrationPath, string Title, string Description)
{
    /// <summary>The picture spans the whole page.</summary>
    public bool FullWidth { get; init; }

    /// <summary>What the badge over the picture says, if there is one.</summary>
    public string? TimerLabel { get; init; }
}
