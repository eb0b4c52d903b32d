using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Tells which scene a page of the main menu is.</summary>
public interface IMainMenuPageEndpointMapper
{
    /// <returns>Empty for what is no page.</returns>
    string Map(MainMenuPage page);
}
