/*
 * Maps menu pages to scene names; MainMenuPageMapper searches these same names for the way back,
 * so each page needs a name of its own.
 */
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <inheritdoc />
public sealed class MainMenuPageEndpointMapper : IMainMenuPageEndpointMapper
{
    public static IMainMenuPageEndpointMapper Default { get; } = new MainMenuPageEndpointMapper();

    public string Map(MainMenuPage page) => page switch
    {
        MainMenuPage.Home => "HomeFragment",
        MainMenuPage.DailyChallenges => "DailyChallengesFragment",
        MainMenuPage.Shop => "ShopFragment",
        _ => string.Empty,
    };
}
