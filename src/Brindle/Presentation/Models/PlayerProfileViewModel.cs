namespace Kestrova.Common.Presentation.Models;

/// <summary>A player's card.</summary>
/// <param name="RegistrationDate">Since when he has played, as a text.</param>
public sealed record PlayerProfileViewModel(
    string PlayerId,
    string UserId,
    bool IsMe,
    string Name,
    string Avatar,
    string Country,
    DateTime CreatedAt,
    DateTime UpdatedAt,
    LeagueViewModel? League,
    string RegistrationDate) : PlayerViewModel(PlayerId, UserId, IsMe, Name, Avatar, Country)
{
    public bool HasLeague => League is not null;
}
