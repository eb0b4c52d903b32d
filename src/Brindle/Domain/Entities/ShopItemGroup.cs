namespace Kestrova.Common.Domain.Entities;

/// <summary>A section of the shop.</summary>
public enum ShopItemGroup
{
    Undefined = 0,
    ApplicationStyles = 1,
    BrindleStyles = 2,
    Chips = 3,
    Offers = 4,
    Tickets = 5,
}
