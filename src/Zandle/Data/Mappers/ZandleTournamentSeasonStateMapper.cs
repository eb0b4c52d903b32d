/*
 * Translates the season's state case by case. A value without a case does not throw but becomes
 * Unknown, so a tournament can still be read when its season is in a state new to the game.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads where a season stands.</summary>
public interface IZandleTournamentSeasonStateMapper
{
    ZandleTournamentSeasonState Map(TournamentSeasonState state);
}

/// <inheritdoc />
public sealed class ZandleTournamentSeasonStateMapper : IZandleTournamentSeasonStateMapper
{
    public ZandleTournamentSeasonState Map(TournamentSeasonState state) => state switch
    {
        TournamentSeasonState.Announced => ZandleTournamentSeasonState.Announced,
        TournamentSeasonState.Running => ZandleTournamentSeasonState.Running,
        TournamentSeasonState.Completed => ZandleTournamentSeasonState.Completed,
        _ => ZandleTournamentSeasonState.Unknown,
    };
}
