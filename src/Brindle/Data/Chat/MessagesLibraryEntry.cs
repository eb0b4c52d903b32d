using Kestrova.Core.Localizations;

namespace Kestrova.Common.Data.Chat;

/// <param name="Id">What is sent.</param>
/// <param name="Message">The phrase, which everybody reads in their own language.</param>
public sealed record MessagesLibraryEntry(string Id, StringId Message);
