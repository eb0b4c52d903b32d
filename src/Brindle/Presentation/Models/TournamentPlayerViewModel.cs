namespace Kestrova.Common.Presentation.Models;

/// <summary>A player's row in a ranking.</summary>
/// <param name="Prizes">What this place wins.</param>
public sealed record TournamentPlayerViewModel(
    string PlayerId, string UserId, string Name, string Avatar, string Country, int Score, int Position, bool IsMe, List<ImageViewModel> Prizes)
    : PlayerViewModel(PlayerId, UserId, IsMe, Name, Avatar, Country);
