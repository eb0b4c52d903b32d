/*
 * Reduces the game's result state to one of the back end's two used here: Processed stays
 * Processed, and any other state asks for Confirmed, including members added later, without an
 * error.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Tells the back end which results are wanted.</summary>
public interface ITournamentPlayerResultStateMapper
{
    TournamentPlayerResultState Map(ZandleTournamentPlayerResultState state);
}

/// <inheritdoc />
public sealed class TournamentPlayerResultStateMapper : ITournamentPlayerResultStateMapper
{
    public TournamentPlayerResultState Map(ZandleTournamentPlayerResultState state) =>
        state == ZandleTournamentPlayerResultState.Processed
            ? TournamentPlayerResultState.Processed
            : TournamentPlayerResultState.Confirmed;
}
