/*
 * Pairs an emoji message's id with its emoji, compared by value.
 */
namespace Kestrova.Common.Presentation.Models;

public sealed record EmojiMessageViewModel(string Id, string Emoji);
