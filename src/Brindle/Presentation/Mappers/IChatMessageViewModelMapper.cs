/*
 * Contract for turning a chat message into its view model, from a received event or from a message
 * with its sender.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares what somebody said.</summary>
public interface IChatMessageViewModelMapper
{
    ChatMessageViewModel Map(OnReceiveChatMessageEventsArgs args, IChatModel chatModel);

    /// <summary>
    /// The sender may be null, so an implementation has to cope without one.
    /// </summary>
    ChatMessageViewModel Map(ChatMessage message, BrindlePlayer? sender, IChatModel chatModel);
}
