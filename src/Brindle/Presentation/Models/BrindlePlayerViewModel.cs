namespace Kestrova.Common.Presentation.Models;

/// <summary>A player as the screens show one.</summary>
/// <param name="Avatar">The path of the picture.</param>
/// <param name="Country">The path of the flag.</param>
public sealed record BrindlePlayerViewModel(
    string Id,
    string Name,
    string Avatar,
    string Country,
    DateTime CreatedAt,
    string RegistrationDate,
    string DicesStyle,
    string ApplicationStyle,
    bool IsMe,
    string FirebasePlayerId,
    string FirebaseUserId,
    bool IsBot,
    bool IsOnline)
{
    public static BrindlePlayerViewModel None => new("", "", "", "", DateTime.MinValue, "", "", "", false, "", "", false, false) { IsNone = true };

    public bool IsNone { get; private init; }
}
