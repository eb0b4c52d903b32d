/*
 * Turns a received chat message into its view model, with the event overload unpacking message and
 * sender for the main one. The message type decides how the payload is read: as a phrase id for
 * Localized, an emoji id for Emoji, and literal text otherwise. Both ids are looked up in lists
 * taken from the chat model.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class ChatMessageViewModelMapper(IAvatarImagePathMapper avatars) : IChatMessageViewModelMapper
{
    public static IChatMessageViewModelMapper Default { get; } = new ChatMessageViewModelMapper(AvatarImagePathMapper.Default);

    public ChatMessageViewModel Map(OnReceiveChatMessageEventsArgs args, IChatModel chatModel) => Map(args.Message, args.Sender, chatModel);

    public ChatMessageViewModel Map(ChatMessage message, BrindlePlayer? sender, IChatModel chatModel)
    {
        // A missing sender is logged and swapped for BrindlePlayer.None, because the name and
        // avatar are read from it below.
        if (sender is null)
        {
            Log.Warning("ChatMessageViewModelMapper: sender is null, replaced with BrindlePlayer.None");
            sender = BrindlePlayer.None;
        }

        // An emoji message still carries its raw payload as text, so isEmoji tells the view which
        // of the two to show.
        var isEmoji = message.MessageType == ChatMessageType.Emoji;
        return new(
            message.IsMe,
            message.SenderId,
            sender.Name,
            avatars.Map(sender.Avatar),
            message.MessageType == ChatMessageType.Localized ? FindPhrase(message.Payload, chatModel) : message.Payload,
            isEmoji ? FindEmoji(message.Payload, chatModel) : "",
            isEmoji);
    }

    /// <summary>
    /// An id without a match gives an empty string instead of failing.
    /// </summary>
    private static string FindPhrase(string id, IChatModel chatModel) =>
        chatModel.LocalizedMessages().Get().Find(phrase => phrase.Id == id)?.Message.ToText() ?? "";

    private static string FindEmoji(string id, IChatModel chatModel) =>
        chatModel.EmojiMessages().Get().Find(emoji => emoji.Id == id)?.Emoji ?? "";
}
