namespace Kestrova.Common.Data.Chat;

/// <param name="Id">What is sent.</param>
/// <param name="Emoji">The path of its picture.</param>
public sealed record EmojiLibraryEntry(string Id, string Emoji);
