namespace Kestrova.Common.Presentation.Models.Navigation;

/// <summary>The tabs of the styles page.</summary>
public enum InventoryPage
{
    None = 0,
    Application = 1,
    Brindle = 2,
}
