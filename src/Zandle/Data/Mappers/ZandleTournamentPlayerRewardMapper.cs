/*
 * Flattens a reward into one record. The mapped type decides whether the id comes from the
 * currency or from the catalog item; the remaining values are copied.
 */
using Kestrova.Core.Extentions;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads what a place in a season won.</summary>
public interface IZandleTournamentPlayerRewardMapper
{
    ZandleTournamentPlayerReward Map(TournamentPlayerReward reward);
}

/// <inheritdoc />
public sealed class ZandleTournamentPlayerRewardMapper(IZandleTournamentPlayerRewardTypeMapper rewardTypeMapper) : IZandleTournamentPlayerRewardMapper
{
    public ZandleTournamentPlayerReward Map(TournamentPlayerReward reward)
    {
        // Must come first, as the choice below depends on it; a type the mapper does not support
        // throws here.
        var type = rewardTypeMapper.Map(reward.Reward.RewardType);
        var (id, path) = type == ZandleTournamentPlayerRewardType.Currency
            ? (reward.Reward.Currency?.Id, null)
            : (reward.Reward.CatalogItem?.Id, reward.Reward.CatalogItem?.Path);
        // A currency has no path, so its path becomes an empty text, as does a missing id.
        return new(
            id ?? "",
            path ?? "",
            type,
            reward.Reward.Amount,
            reward.Place,
            reward.UserId,
            reward.TournamentId,
            reward.TournamentSeasonId,
            reward.GameId,
            reward.GamePropertyId,
            reward.ReceivedAt.ToDateTime());
    }
}
