namespace Kestrova.Common.Domain.Entities;

/// <summary>Which styles are shown.</summary>
public enum PlayerInventoryShopItemGroup
{
    Brindle = 0,
    Application = 1,
}
