namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Tells the main menu when to ask for a rating.</summary>
public interface IZandleMainMenuModel
{
    bool IsGoodTimeToRateApp();
}
