/*
 * Describes one person or bot at the table as an immutable value that is compared by its fields.
 */
namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>Somebody at the table.</summary>
public sealed record BrindlePlayer(
    string Id,
    string FirebasePlayerId,
    string FirebaseUserId,
    string Name,
    string Avatar,
    string Country,
    string DicesStyle,
    string ApplicationStyle,
    bool IsMe,
    bool IsBot,
    bool IsOnline,
    DateTime RegistrationDate)
{
    /// <summary>The id that every bot carries.</summary>
    public const string BotId = "[bot]";

    /// <summary>
    /// Each read builds a new instance, so recognise it by IsNone, not by reference.
    /// </summary>
    public static BrindlePlayer None => new("", "", "", "", "", "", "", "", false, false, false, DateTime.MinValue) { IsNone = true };

    public bool IsNone { get; private init; }
}
