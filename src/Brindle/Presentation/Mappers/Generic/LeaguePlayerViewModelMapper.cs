/*
 * Builds a league table entry for a player, resolving avatar, flag and zone through the injected
 * mappers.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class LeaguePlayerViewModelMapper(
    IAvatarImagePathMapper avatars, ICountryImagePathMapper countries, ILeagueZoneVariantMapper zones, IImageViewModelMapper images) : ILeaguePlayerViewModelMapper
{
    public static ILeaguePlayerViewModelMapper Default { get; } = new LeaguePlayerViewModelMapper(
        AvatarImagePathMapper.Default, CountryImagePathMapper.Default, LeagueZoneVariantMapper.Default, ImageViewModelMapper.Default);

    /// <summary>
    /// Used where no award list is at hand: it passes null awards and leaves inventory out.
    /// </summary>
    public LeaguePlayerViewModel Map(LeaguePlayer player) => Map(player, null, includeInventory: false);

    /// <summary>
    /// Prizes are chosen by the player's position, then turned into pictures one by one, so their
    /// order is kept. includeInventory is handed on to PrizesOf.
    /// </summary>
    public LeaguePlayerViewModel Map(LeaguePlayer player, List<Award>? awards, bool includeInventory) => new(
        player.Id,
        player.UserId,
        player.Nickname,
        avatars.Map(player.AvatarUrl),
        countries.Map(player.Country),
        player.Score,
        player.Position,
        player.IsMe,
        zones.Map(player.Zone),
        awards.PrizesOf(player.Position, includeInventory).ConvertAll(images.Map));
}
