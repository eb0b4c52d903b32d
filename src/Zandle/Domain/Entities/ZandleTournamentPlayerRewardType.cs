namespace Kestrova.Zandle.Domain.Entities;

/// <summary>What a tournament's reward consists of.</summary>
public enum ZandleTournamentPlayerRewardType
{
    CatalogItem = 0,
    Currency = 1,
}
