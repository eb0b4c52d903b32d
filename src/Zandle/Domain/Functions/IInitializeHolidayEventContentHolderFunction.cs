namespace Kestrova.Zandle.Domain.Functions;

/// <summary>Loads the decorations of the active season, if there is one.</summary>
public interface IInitializeHolidayEventContentHolderFunction
{
    Task Execute();
}
