/*
 * Numbers the pages of the main menu; None is the default value.
 */
namespace Kestrova.Common.Presentation.Models.Navigation;

public enum MainMenuPage
{
    None = 0,
    Home = 1,
    Lobby = 2,
    Shop = 3,
    Profile = 4,
    Inventory = 5,
    League = 6,
    Tourney = 7,
    Achievements = 8,
    Leaderboard = 9,
}
