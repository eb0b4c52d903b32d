/*
 * Reduces the back end's result state to two values: Processed stays Processed, and whatever else
 * comes in becomes Confirmed. Nothing throws, so a state unknown to the game passes without
 * notice.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads how far a result has been dealt with.</summary>
public interface IZandleTournamentPlayerResultStateMapper
{
    ZandleTournamentPlayerResultState Map(TournamentPlayerResultState state);
}

/// <inheritdoc />
public sealed class ZandleTournamentPlayerResultStateMapper : IZandleTournamentPlayerResultStateMapper
{
    public ZandleTournamentPlayerResultState Map(TournamentPlayerResultState state) =>
        state == TournamentPlayerResultState.Processed
            ? ZandleTournamentPlayerResultState.Processed
            : ZandleTournamentPlayerResultState.Confirmed;
}
