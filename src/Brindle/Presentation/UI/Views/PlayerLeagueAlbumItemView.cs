/*
 * Lays out one page of the league ladder: a league icon with a short line on either side of it.
 * Build makes the lines and the icon under a new page object and hands them to the view as it is
 * added. After that SetConectionVisible switches the two lines independently, so a page can drop
 * the one that leads nowhere.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A page of the ladder: one league, and the ways to its neighbours.</summary>
public sealed class PlayerLeagueAlbumItemView : View
{
    private const float ConnectionStart = 150;
    private const float ConnectionLength = 110;
    private const float ConnectionTop = 128;

    private SceneObject _connectionLeft = null!;
    private SceneObject _connectionRight = null!;

    public PlayerLeagueIconItemView PlayerLeagueIcon { get; private set; } = null!;

    public Transform ConnectionLeft => _connectionLeft.Transform;

    public Transform ConnectionRight => _connectionRight.Transform;

    public static PlayerLeagueAlbumItemView Build(SceneObject parent)
    {
        var item = new SceneObject("LeaguePage", parent);
        var (left, right) = (Connection(-1), Connection(1));
        var icon = PlayerLeagueIconItemView.Build(item);
        return item.Add<PlayerLeagueAlbumItemView>(view => (view.PlayerLeagueIcon, view._connectionLeft, view._connectionRight) = (icon, left, right));

        SceneObject Connection(int side)
        {
            var line = Kit.Surface(item, Palette.FaintInk, name: "Connection");
            // Anchored to the middle of the page's top edge. The centre of a line is 150 + 110 / 2
            // = 205 to its side, so the line covers 150 to 260 from the middle.
            line.Transform.Place(new(0.5f, 1), ConnectionLength, 6, side * (ConnectionStart + ConnectionLength / 2), -ConnectionTop);
            return line.Object;
        }
    }

    public void SetConectionVisible(bool left, bool right)
    {
        _connectionLeft.SetActive(left);
        _connectionRight.SetActive(right);
    }
}
