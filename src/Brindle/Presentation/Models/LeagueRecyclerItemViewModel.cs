namespace Kestrova.Common.Presentation.Models;

/// <summary>An item of the league's list: a player's row, or the header of a zone.</summary>
public sealed class LeagueRecyclerItemViewModel
{
    public LeagueRecyclerItemViewModel(LeaguePlayerViewModel leaguePlayer) => LeaguePlayer = leaguePlayer;

    public LeagueRecyclerItemViewModel(LeagueZoneVariant zoneVariant) => (ZoneVariant, IsHeader) = (zoneVariant, true);

    /// <summary>None on a header.</summary>
    public LeaguePlayerViewModel? LeaguePlayer { get; }

    /// <summary>A header's zone; a row's stands with its player.</summary>
    public LeagueZoneVariant ZoneVariant { get; }

    public bool IsHeader { get; }
}
