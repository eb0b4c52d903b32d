namespace Kestrova.Common.Data.Game.Bots;

/// <summary>Somebody to play with when nobody is there.</summary>
/// <param name="Country">The code of the country.</param>
/// <param name="RegistrationDate">Seconds since 1970.</param>
/// <param name="DicesStyle">The style of the tiles.</param>
/// <param name="ApplicationStyle">The style of the table.</param>
/// <param name="FirebasePlayerId">The player's id in the cloud.</param>
/// <param name="FirebaseUserId">The user's id in the cloud.</param>
public sealed record BotsLibraryEntry(
    string Name,
    string Avatar,
    string Country,
    long RegistrationDate,
    string DicesStyle,
    string ApplicationStyle,
    string FirebasePlayerId,
    string FirebaseUserId);
