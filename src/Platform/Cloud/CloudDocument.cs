namespace Kestrova.Platform.Cloud;

/// <summary>A document as it was read.</summary>
/// <param name="Id">The last part of its path.</param>
/// <param name="Fields">Its content; a server time that is still to be set reads as null.</param>
/// <param name="HasPendingWrites">It shows changes of this device that the server has not confirmed.</param>
/// <param name="IsFromCache">The server was not asked.</param>
public sealed record CloudDocument(string Id, CloudFields Fields, bool HasPendingWrites = false, bool IsFromCache = false);
