namespace Kestrova.Zandle.Presentation.Models;

/// <summary>The pages of the main menu.</summary>
public enum MainMenuPage
{
    None = 0,
    Home = 1,
    DailyChallenges = 2,
    Shop = 3,
}
