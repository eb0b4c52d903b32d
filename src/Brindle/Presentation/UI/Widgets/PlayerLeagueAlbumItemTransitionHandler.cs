/*
 * Scales and shifts the parts of a ladder page as the album moves, working from the page's offset
 * alone and keeping no state.
 */
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;

namespace Kestrova.Common.Presentation.UI.Widgets;

/// <summary>Lets the leagues beside the one in the middle stand closer to it, and smaller.</summary>
public sealed class PlayerLeagueAlbumItemTransitionHandler : IAlbumPageTransitionListener
{
    private const float SmallestScale = 0.6f;
    private const float Pull = 1.9f;

    public void OnAlbumPageTransition(AlbumView album, ViewHolder page, float offset)
    {
        if (page is not PlayerLeagueAlbumViewHolder { PlayerLeagueAlbumItem: var item })
            throw new ArgumentException("PlayerLeagueAlbumItemTransitionHandler: page is not PlayerLeagueAlbumViewHolder");

        // Joins both sides into one measure: offsets -0.25 and 0.75 both give 0.75. The
        // connections then get scale 0.5625 and the icon 0.9.
        var closeness = offset < 0 ? offset + 1 : offset;
        var connection = closeness * closeness;
        item.ConnectionLeft.LocalScale = item.ConnectionRight.LocalScale = new(connection, connection, 1);

        var scale = SmallestScale + (1 - SmallestScale) * Math.Clamp(closeness, 0, 1);
        var icon = item.PlayerLeagueIcon.Transform;
        icon.LocalScale = new(scale, scale, 1);
        // For a page 190 wide, offset 0.75 shifts the icon by -25 and offset -0.25 by +25.
        icon.AnchoredPosition = new((1 - closeness) * page.Transform.Size.X * (offset >= 0 ? 1 : -1) / -Pull, 0);
    }
}
