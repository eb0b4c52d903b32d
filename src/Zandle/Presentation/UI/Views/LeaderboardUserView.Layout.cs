/*
 * Builds the row on top of the shared UserRow and hands its labels, avatar and line to the view,
 * together with a tinted background of its own. The view's Refresh then picks from the colours
 * declared here, one set for each state. Those taken from Palette are read once, when a view is
 * constructed.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class LeaderboardUserView
{
    public static Template<LeaderboardUserView> Template { get; } = new(static parent =>
    {
        var item = new SceneObject("LeaderboardUser", parent);
        var row = UserRow.Build(item);
        row.Name.CutsOff = true;
        var background = Kit.Surface(row.Background.Object, Palette.PrimarySoft, 32, "Owner").Object;
        background.Transform.Fill();
        return Kit.Tappable<LeaderboardUserView>(item, item, view =>
        {
            (view._positionText, view._usernameText, view._scoreText) = (row.Position, row.Name, row.Score);
            (view._avatar, view._background, view._line) = (row.Avatar, background, row.Line);
            view.SelfButton!.PressedScale = 0.98f;
            // Comes after the assignments, because Refresh uses the background and the line
            // without a null check, and gives the row its look before any state is set.
            view.Refresh();
        });
    });

    public Color DefaultPositionColor { get; } = Palette.MutedInk;

    public Color LeaderPositionColor { get; } = Color.Hex("A86200"); // the ink of gold, the same in every theme

    public Color OwnerPositionColor { get; } = Palette.Primary;

    public Color DefaultUsernameColor { get; } = Palette.Ink;

    public Color LeaderUsernameColor { get; } = Palette.Ink;

    public Color OwnerUsernameColor { get; } = Palette.Primary;

    public Color DefaultScoreColor { get; } = Palette.Ink;

    public Color LeaderScoreColor { get; } = Palette.Ink;

    public Color OwnerScoreColor { get; } = Palette.Primary;
}
