/*
 * Turns a ranked player into a row: the injected mappers make paths of the avatar and the flag,
 * and pictures with captions of the prizes for the player's position. The short Map hands over to
 * the long one, which does the work.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class TournamentPlayerViewModelMapper(IAvatarImagePathMapper avatars, ICountryImagePathMapper countries, IImageViewModelMapper images)
    : ITournamentPlayerViewModelMapper
{
    public static ITournamentPlayerViewModelMapper Default { get; } =
        new TournamentPlayerViewModelMapper(AvatarImagePathMapper.Default, CountryImagePathMapper.Default, ImageViewModelMapper.Default);

    public TournamentPlayerViewModel Map(TournamentPlayer player) => Map(player, null, includeInventory: false);

    /// <summary>
    /// PrizesOf has to accept null awards, since the short overload passes null.
    /// </summary>
    public TournamentPlayerViewModel Map(TournamentPlayer player, List<Award>? awards, bool includeInventory) => new(
        player.Id,
        player.UserId,
        player.Nickname,
        avatars.Map(player.AvatarUrl),
        countries.Map(player.Country),
        player.Score,
        player.Position,
        player.IsMe,
        awards.PrizesOf(player.Position, includeInventory).ConvertAll(images.Map));
}
