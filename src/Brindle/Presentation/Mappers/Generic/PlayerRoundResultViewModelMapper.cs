/*
 * Joins a player with their scores for one round. The three scores are looked up in the round
 * result by player id, so the same result serves both players in RoundResultViewModelMapper.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PlayerRoundResultViewModelMapper(IBrindlePlayerViewModelMapper players) : IPlayerRoundResultViewModelMapper
{
    public static IPlayerRoundResultViewModelMapper Default { get; } = new PlayerRoundResultViewModelMapper(BrindlePlayerViewModelMapper.Default);

    public PlayerRoundResultViewModel Map(RoundResult roundResult, BrindlePlayer player) => new(
        players.Map(player),
        roundResult.GetPlayerScore(player.Id),
        roundResult.GetPlayerFullRoundScore(player.Id),
        roundResult.GetPlayerDicesScore(player.Id));
}
