/*
 * Gathers a player's profile for display, resolving avatar and flag paths and the current league,
 * which stays null when there is none. CreatedAt goes in twice: as the raw date and as the
 * localized "member since" text, which is empty for dates up to the Unix epoch.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PlayerProfileViewModelMapper(
    IRegistractionDateLocalizedTextMapper registrationDates, IAvatarImagePathMapper avatars, ICountryImagePathMapper countries, ILeagueViewModelMapper leagues)
    : IPlayerProfileViewModelMapper
{
    public static IPlayerProfileViewModelMapper Default { get; } = new PlayerProfileViewModelMapper(
        RegistractionDateLocalizedTextMapper.Default, AvatarImagePathMapper.Default, CountryImagePathMapper.Default, LeagueViewModelMapper.Default);

    public PlayerProfileViewModel Map(PlayerProfile profile) => new(
        profile.Id,
        profile.UserId,
        profile.IsMe,
        profile.Nickname,
        avatars.Map(profile.AvatarUrl),
        countries.Map(profile.Country),
        profile.CreatedAt,
        profile.UpdatedAt,
        profile.League is { } league ? leagues.Map(league) : null,
        registrationDates.Map(profile.CreatedAt));
}
