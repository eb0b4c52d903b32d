/*
 * Assembles the view model of an inbox message from its text, reward pictures and league change,
 * leaving each part to its own mapper.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class InboxMessageViewModelMapper(
    IInboxMessageViewVariantMapper variants, ILeagueViewModelMapper leagues, ILeagueResultMapper leagueResults, IImageViewModelMapper images) : IInboxMessageViewModelMapper
{
    public static IInboxMessageViewModelMapper Default { get; } = new InboxMessageViewModelMapper(
        InboxMessageViewVariantMapper.Default, LeagueViewModelMapper.Default, LeagueResultMapper.Default, ImageViewModelMapper.Default);

    /// <summary>
    /// Previous and active league stay null when the message has none. The league result is
    /// computed for every message variant from the two indexes alone, so equal indexes give the
    /// "stayed" text.
    /// </summary>
    public InboxMessageViewModel Map(InboxMessage message) => new(
        message.Id,
        variants.Map(message.MessageVariant),
        message.Title,
        message.Message,
        images.Map(message),
        message.PrevLeagueInfo is { } previous ? leagues.Map(previous) : null,
        message.ActiveLeagueInfo is { } active ? leagues.Map(active) : null,
        leagueResults.Map(message.PrevLeagueIndex, message.ActiveLeagueIndex));
}
