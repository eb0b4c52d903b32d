/*
 * Hands a received chat message to event handlers together with the player who sent it.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Domain.Entities;

public sealed class OnReceiveChatMessageEventsArgs(BrindlePlayer sender, ChatMessage message) : EventArgs
{
    public BrindlePlayer Sender { get; } = sender;

    public ChatMessage Message { get; } = message;
}
