namespace Kestrova.Common.Domain.Entities;

/// <param name="Payload">The text, or the id of the emoji or phrase.</param>
public sealed record ChatMessage(string SenderId, bool IsMe, ChatMessageType MessageType, DateTime RecivedAt, string Payload);
