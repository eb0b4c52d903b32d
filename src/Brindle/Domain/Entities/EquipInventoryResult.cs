namespace Kestrova.Common.Domain.Entities;

/// <summary>How putting on a style ended.</summary>
public enum EquipInventoryResult
{
    None = 0,
    ErrorNotFound = 1,
    ErrorNotOwned = 2,
    ErrorAlreadyEquipped = 3,
    Success = 4,
}
