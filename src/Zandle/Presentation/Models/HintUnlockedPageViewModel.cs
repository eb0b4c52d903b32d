namespace Kestrova.Zandle.Presentation.Models;

/// <summary>Tells that a hint has become available.</summary>
public sealed class HintUnlockedPageViewModel(string title, string imagePath, string description)
{
    public string Title { get; set; } = title;

    public string ImagePath { get; set; } = imagePath;

    public string Description { get; set; } = description;
}
