namespace Kestrova.Common.Domain.Entities;

/// <summary>A page with a picture that explains or announces something.</summary>
public sealed record Illustration(string ImagePath, string Title, string Description)
{
    /// <summary>The picture spans the whole dialog.</summary>
    public bool FullWidth { get; init; }

    /// <summary>What stands beside the clock, where there is one.</summary>
    public string? TimerLabel { get; init; }
}
