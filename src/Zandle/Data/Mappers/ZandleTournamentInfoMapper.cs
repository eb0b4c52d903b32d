/*
 * Copies a tournament's id, texts, images and priority unchanged into the game's own record. The
 * values go by position, so their order must follow that constructor's parameters.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads what a tournament is called and looks like.</summary>
public interface IZandleTournamentInfoMapper
{
    ZandleTournamentInfo Map(TournamentInfo info);
}

/// <inheritdoc />
public sealed class ZandleTournamentInfoMapper : IZandleTournamentInfoMapper
{
    public ZandleTournamentInfo Map(TournamentInfo info) =>
        new(info.TournamentId, info.Name, info.Description, info.Announce, info.Cover, info.Icon, info.Priority);
}
