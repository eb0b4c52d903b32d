namespace Kestrova.Common.Presentation.Models;

/// <summary>An achievement as it is shown.</summary>
public sealed class AchievementViewModel(string id, string name, string description, string imagePath, int amount)
{
    public string Id { get; set; } = id;

    public string Name { get; set; } = name;

    public string Description { get; set; } = description;

    public string ImagePath { get; set; } = imagePath;

    /// <summary>How often it was earned.</summary>
    public int Amount { get; set; } = amount;
}
