namespace Kestrova.Common.Data.Chat;

/// <summary>A line of the chat as it arrived.</summary>
/// <param name="Message">Its kind, a colon, and what it says.</param>
public sealed record RemoteChatMessage(string SenderId, bool IsMe, string? Message, DateTime ReceivedAt);
