namespace Kestrova.Common.Domain.Entities;

/// <param name="Emoji">The path of its picture.</param>
public sealed record EmojiMessage(string Id, string Emoji);
