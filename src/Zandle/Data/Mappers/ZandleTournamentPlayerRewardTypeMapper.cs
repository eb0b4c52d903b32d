/*
 * Translates the reward type case by case. A type without a case throws and gets no default, which
 * also stops the reward mapper that asks for it, so a new type needs its case here.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads what a reward consists of.</summary>
public interface IZandleTournamentPlayerRewardTypeMapper
{
    ZandleTournamentPlayerRewardType Map(RewardType type);
}

/// <inheritdoc />
public sealed class ZandleTournamentPlayerRewardTypeMapper : IZandleTournamentPlayerRewardTypeMapper
{
    public ZandleTournamentPlayerRewardType Map(RewardType type) => type switch
    {
        RewardType.CatalogItem => ZandleTournamentPlayerRewardType.CatalogItem,
        RewardType.Currency => ZandleTournamentPlayerRewardType.Currency,
        _ => throw new NotImplementedException($"'{type}' is not supported!"),
    };
}
