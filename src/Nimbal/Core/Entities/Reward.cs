namespace Kestrova.Nimbal.Core.Entities;

/// <summary>An amount of a catalog item or of a currency.</summary>
public readonly record struct Reward(RewardType RewardType, CatalogItem? CatalogItem, Currency? Currency, int Amount);
