/*
 * Holds a player's row and a zone header side by side in one list item, both built in advance, so
 * that a reused item can change its kind by switching between them.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>An item of the league's list: either a player's row or the header of a zone.</summary>
public sealed class LeagueRecyclerItemView : View
{
    public LeaguePlayerItemView LeaguePlayer { get; private set; } = null!;

    public LeagueZoneHeaderView LeagueZoneHeader { get; private set; } = null!;

    public static LeagueRecyclerItemView Build(SceneObject parent)
    {
        var item = new SceneObject("LeagueItem", parent);
        var (player, header) = (LeaguePlayerItemView.Build(item), LeagueZoneHeaderView.Build(item));
        return item.Add<LeagueRecyclerItemView>(view => (view.LeaguePlayer, view.LeagueZoneHeader) = (player, header));
    }

    /// <summary>
    /// Shows one and hides the other. Build does not choose, so call this before the item is seen.
    /// </summary>
    public void SetZoneHeaderVisible(bool visible)
    {
        LeagueZoneHeader.Object.SetActive(visible);
        LeaguePlayer.Object.SetActive(!visible);
    }
}
