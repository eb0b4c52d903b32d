/*
 * Finds the page for a scene name by running MainMenuPageEndpointMapper over the listed pages, so
 * a new page must be added in both classes.
 */
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <inheritdoc />
public sealed class MainMenuPageMapper : IMainMenuPageMapper
{
    private static readonly MainMenuPage[] s_pages = [MainMenuPage.Home, MainMenuPage.DailyChallenges, MainMenuPage.Shop];

    public static IMainMenuPageMapper Default { get; } = new MainMenuPageMapper();

    /// <summary>
    /// The comparison is case-sensitive; without a match, Array.Find returns the enum's zero value.
    /// </summary>
    public MainMenuPage Map(string endpoint) =>
        Array.Find(s_pages, page => MainMenuPageEndpointMapper.Default.Map(page) == endpoint);
}
