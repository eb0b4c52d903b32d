/*
 * Resolves a ready-made chat phrase to text while keeping its id, the key by which
 * ChatMessageViewModelMapper finds a phrase again.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class LocalizedMessageViewModelMapper : ILocalizedMessageViewModelMapper
{
    public static ILocalizedMessageViewModelMapper Default { get; } = new LocalizedMessageViewModelMapper();

    public LocalizedMessageViewModel Map(LocalizedMessage message) => new(message.Id, message.Message.ToText());
}
