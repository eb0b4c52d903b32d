/*
 * Pairs a season's result with its reward, each converted by its own injected mapper.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a season's result with one of its rewards.</summary>
public interface IZandleTournamentPlayerResultRewardMapper
{
    ZandleTournamentPlayerResultReward Map(TournamentPlayerResultReward pair);
}

/// <inheritdoc />
public sealed class ZandleTournamentPlayerResultRewardMapper(
    IZandleTournamentPlayerResultMapper resultMapper, IZandleTournamentPlayerRewardMapper rewardMapper) : IZandleTournamentPlayerResultRewardMapper
{
    /// <summary>
    /// A result without a reward is kept with null in its place and not dropped, so readers must
    /// check for it.
    /// </summary>
    public ZandleTournamentPlayerResultReward Map(TournamentPlayerResultReward pair) =>
        new(resultMapper.Map(pair.Result), pair.Reward is { } reward ? rewardMapper.Map(reward) : null);
}
