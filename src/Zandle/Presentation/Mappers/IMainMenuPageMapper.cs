using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Tells which page of the main menu a scene is.</summary>
public interface IMainMenuPageMapper
{
    MainMenuPage Map(string endpoint);
}
