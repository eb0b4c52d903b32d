/*
 * Presents round results with both players' scores, a round title and the win condition. One
 * public overload maps the last round, the other the whole game, and both go through the same
 * private method. The single-round overload needs at least one entry in RoundResults, because it
 * reads the last one.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class RoundResultViewModelMapper(IPlayerRoundResultViewModelMapper players) : IRoundResultViewModelMapper
{
    public static IRoundResultViewModelMapper Default { get; } = new RoundResultViewModelMapper(PlayerRoundResultViewModelMapper.Default);

    /// <summary>
    /// Ten seconds, passed along with every round result, including those from the whole-game list.
    /// </summary>
    private static readonly TimeSpan s_waitTime = TimeSpan.FromSeconds(10);

    /// <summary>The round that has just ended.</summary>
    public RoundResultViewModel Map(ILocalGameModel local, IRemoteGameModel remote) =>
        Map(local.GameState.RoundResults[^1], local.GameState, remote.MainPlayer().Get(), remote.OpponentPlayer().Get());

    /// <summary>All rounds of the game.</summary>
    public List<RoundResultViewModel> Map(GameState gameState, BrindlePlayer mainPlayer, BrindlePlayer opponentPlayer) =>
        [.. gameState.RoundResults.Select(result => Map(result, gameState, mainPlayer, opponentPlayer))];

    /// <summary>
    /// The main player goes first and the opponent second, a position the view model relies on. The
    /// win condition shows the game's MaxScore, so it is the same for each round.
    /// </summary>
    private RoundResultViewModel Map(RoundResult result, GameState gameState, BrindlePlayer mainPlayer, BrindlePlayer opponentPlayer) => new(
        players.Map(result, mainPlayer),
        players.Map(result, opponentPlayer),
        StringId.TableRoundNumberTitle.ToText(result.Round),
        StringId.TableWinConditionText.ToText(gameState.MaxScore),
        s_waitTime);
}
