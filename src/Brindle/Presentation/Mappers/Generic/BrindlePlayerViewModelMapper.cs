/*
 * Turns a player into the view model the screens show, with image paths for avatar and country and
 * a readable registration date from the injected mappers. The other values are copied as they are.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Models;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class BrindlePlayerViewModelMapper(
    IAvatarImagePathMapper avatars, ICountryImagePathMapper countries, IRegistractionDateLocalizedTextMapper registrationDates) : IBrindlePlayerViewModelMapper
{
    public static IBrindlePlayerViewModelMapper Default { get; } =
        new BrindlePlayerViewModelMapper(AvatarImagePathMapper.Default, CountryImagePathMapper.Default, RegistractionDateLocalizedTextMapper.Default);

    /// <summary>
    /// An absent player becomes the shared None model before any mapper is asked. The registration
    /// date is passed twice, once as the raw value and once as localized text. A bot with an empty
    /// name gets the game's name, while a human's empty name stays empty.
    /// </summary>
    public BrindlePlayerViewModel Map(BrindlePlayer brindlePlayer) => brindlePlayer.IsNone
        ? BrindlePlayerViewModel.None
        : new(
            brindlePlayer.Id,
            NameOf(brindlePlayer),
            avatars.Map(brindlePlayer.Avatar),
            countries.Map(brindlePlayer.Country),
            brindlePlayer.RegistrationDate,
            registrationDates.Map(brindlePlayer.RegistrationDate),
            brindlePlayer.DicesStyle,
            brindlePlayer.ApplicationStyle,
            brindlePlayer.IsMe,
            brindlePlayer.FirebasePlayerId,
            brindlePlayer.FirebaseUserId,
            brindlePlayer.IsBot,
            brindlePlayer.IsOnline);

    /// <summary>A bot that has no name of its own plays for the house.</summary>
    private static string NameOf(BrindlePlayer player) => player is { IsBot: true, Name: "" } ? ThisGame.Name : player.Name;
}
