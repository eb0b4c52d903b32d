/*
 * Contract for turning an EmojiMessage into the id and emoji that are shown.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares an emoji to choose.</summary>
public interface IEmojiMessageViewModelMapper
{
    EmojiMessageViewModel Map(EmojiMessage message);
}
