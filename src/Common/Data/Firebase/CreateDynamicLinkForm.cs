namespace Kestrova.Common.Data.Firebase;

/// <summary>What a link into the game is made of: the prefix that the game answers to, the page for those who lack it, and what it is to say.</summary>
public sealed record CreateDynamicLinkForm(string UrlPrefix, string Host, IReadOnlyDictionary<string, object> Args);
