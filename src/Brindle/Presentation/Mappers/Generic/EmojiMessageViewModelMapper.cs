/*
 * Copies an emoji message's id and emoji into a view model unchanged, with no lookup or
 * localization on the way.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class EmojiMessageViewModelMapper : IEmojiMessageViewModelMapper
{
    public static IEmojiMessageViewModelMapper Default { get; } = new EmojiMessageViewModelMapper();

    public EmojiMessageViewModel Map(EmojiMessage message) => new(message.Id, message.Emoji);
}
