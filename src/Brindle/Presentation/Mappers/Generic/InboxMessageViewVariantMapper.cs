/*
 * Maps the variant of an inbox message to the one its view uses. Tournament, Mission and League
 * carry over by name, and anything else is shown as a plain Notification, so a new variant still
 * displays.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class InboxMessageViewVariantMapper : IInboxMessageViewVariantMapper
{
    public static IInboxMessageViewVariantMapper Default { get; } = new InboxMessageViewVariantMapper();

    public InboxMessageViewVariant Map(InboxMessageVariant variant) => variant switch
    {
        InboxMessageVariant.Tournament => InboxMessageViewVariant.Tournament,
        InboxMessageVariant.Mission => InboxMessageViewVariant.Mission,
        InboxMessageVariant.League => InboxMessageViewVariant.League,
        _ => InboxMessageViewVariant.Notification,
    };
}
