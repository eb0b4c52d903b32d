/*
 * Copies a player's identity into a view model and resolves avatar and country to picture paths,
 * so views need no knowledge of where pictures are stored.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PlayerViewModelMapper(IAvatarImagePathMapper avatars, ICountryImagePathMapper countries) : IPlayerViewModelMapper
{
    public static IPlayerViewModelMapper Default { get; } = new PlayerViewModelMapper(AvatarImagePathMapper.Default, CountryImagePathMapper.Default);

    public PlayerViewModel Map(Player player) =>
        new(player.Id, player.UserId, player.IsMe, player.Nickname, avatars.Map(player.AvatarUrl), countries.Map(player.Country));
}
