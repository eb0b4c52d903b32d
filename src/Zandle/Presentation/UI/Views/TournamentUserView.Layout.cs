/*
 * Holds the colours of a player's row and the template that builds it. The template fills a new
 * object with the shared UserRow, makes it tappable and adds three medal rings, of which SetData
 * shows one at most.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class TournamentUserView
{
    private const float MedalWidth = 7;
    private const float MedalTint = 0.16f;

    // Metals look the same in every theme.
    private static readonly Color s_gold = Color.Hex("F5A524");
    private static readonly Color s_silver = Color.Hex("9AA7C7");
    private static readonly Color s_bronze = Color.Hex("CB8052");

    /// <summary>
    /// SetData picks this style directly for the player's own row, so its range of places is not
    /// searched.
    /// </summary>
    private static readonly TournamentUserViewStyle s_ownerStyle =
        new(Palette.Primary, Palette.Card, Palette.Primary, Palette.Primary, Palette.PrimarySoft, 1, int.MaxValue);

    /// <summary>
    /// The ranges 1, 2, 3 and 4 onward leave no gap and do not overlap, so each place from 1 has
    /// exactly one style. Static fields are set in the order they stand, so the metals must stay
    /// above this table.
    /// </summary>
    private static readonly TournamentUserViewStyle[] s_styles =
    [
        Medal(s_gold, Color.Hex("A86200"), 1),
        Medal(s_silver, Palette.MutedInk, 2),
        Medal(s_bronze, Color.Hex("9A5327"), 3),
        new(Palette.MutedInk, Palette.Card, Palette.Ink, Palette.Ink, Color.Clear, 4, int.MaxValue),
    ];

    public static Template<TournamentUserView> Template { get; } = new(static parent =>
    {
        var item = new SceneObject("TournamentUser", parent);
        var row = UserRow.Build(item);
        return Kit.Tappable<TournamentUserView>(item, item, view =>
        {
            view._row = row;
            (view._goldenFrame, view._silverFrame, view._bronzeFrame) = (Frame(row, s_gold), Frame(row, s_silver), Frame(row, s_bronze));
            view.SelfButton!.PressedScale = 0.98f;
        });
    });

    private static TournamentUserViewStyle Medal(Color metal, Color ink, int place) =>
        new(ink, Palette.Card, Palette.Ink, Palette.Ink, metal.WithAlpha(MedalTint), place, place);

    /// <summary>A ring of metal around the picture's own white one.</summary>
    private static SceneObject Frame(UserRow row, Color metal)
    {
        var frame = Kit.Surface(row.Avatar.Object, metal, name: "Medal");
        // Negative margins make the ring larger than the picture: 7 more on each side turns 96
        // into 110.
        frame.Transform.Fill(-MedalWidth, -MedalWidth, -MedalWidth, -MedalWidth);
        frame.Object.SetSiblingIndex(0);
        return frame.Object;
    }
}
