namespace Kestrova.Nimbal.Core.Entities;

/// <summary>What a reward consists of.</summary>
public enum RewardType
{
    CatalogItem = 0,
    Currency = 1,
    Unknown = 2,
}
