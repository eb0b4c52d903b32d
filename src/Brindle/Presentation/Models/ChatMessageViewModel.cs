namespace Kestrova.Common.Presentation.Models;

/// <param name="Emoji">The path of the picture, empty for a text.</param>
public sealed record ChatMessageViewModel(
    bool IsMe, string SenderId, string SenderName, string SenderAvatar, string Message, string Emoji, bool IsEmojiMessage);
