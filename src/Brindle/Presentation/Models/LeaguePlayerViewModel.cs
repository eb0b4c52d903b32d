namespace Kestrova.Common.Presentation.Models;

/// <summary>A player's row in the table of a league.</summary>
/// <param name="Prizes">What this place wins.</param>
public sealed record LeaguePlayerViewModel(
    string PlayerId, string UserId, string Name, string Avatar, string Country, int Score, int Position, bool IsMe, LeagueZoneVariant Zone, List<ImageViewModel> Prizes)
    : PlayerViewModel(PlayerId, UserId, IsMe, Name, Avatar, Country)
{
    public static LeaguePlayerViewModel None => new("", "", "", "", "", 0, 0, false, LeagueZoneVariant.Safe, []) { IsNone = true };

    public bool IsNone { get; private init; }
}
