/*
 * Holds the title, image path and description of a hint's tutorial page, all replaceable after
 * construction.
 */
namespace Kestrova.Zandle.Presentation.Models;

/// <summary>Tells how to use a hint.</summary>
public sealed class HintTutorialPageViewModel(string title, string imagePath, string description)
{
    public string Title { get; set; } = title;

    public string ImagePath { get; set; } = imagePath;

    public string Description { get; set; } = description;
}
