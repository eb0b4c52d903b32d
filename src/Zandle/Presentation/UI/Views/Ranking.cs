using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A card with a list of players, which fades away at its lower end where the player's own row is pinned while the list does not show it.</summary>
public static class Ranking
{
    public const float FooterHeight = UserRow.Height + 2 * UserRow.CardInset;

    private const float MistHeight = 56;

    public static T BuildList<T>(SceneObject card) where T : ListView, new()
    {
        var list = Kit.List<T>(card, UserRow.Height, rowWidth: UserRow.Width, margin: 0);
        list.Transform.Fill(0, UserRow.CardInset, 0, UserRow.CardInset);

        // Rows above the list would count as visible, and the last one would not without room behind it.
        var measures = list.Object.Get<ListViewParams>()!;
        (measures.RecycleOffet, measures.Padding) = (0, new(0, 0, FooterHeight));
        return list;
    }

    /// <summary>The lower end of a card, hidden at first.</summary>
    public static SceneObject BuildFooter(SceneObject parent, float offset = 0)
    {
        var footer = new SceneObject("Footer", parent);
        footer.Transform.Bottom(FooterHeight + MistHeight, offset);
        var mist = Kit.Surface(footer, Color.White, 0, "Mist");
        mist.Gradient = new(Palette.Card.WithAlpha(0), Palette.Card);
        mist.Transform.Top(MistHeight);
        var ground = Kit.Surface(footer, Palette.Card, Kit.CardRadius, "Ground");
        ground.CatchesPointer = true;
        ground.Transform.Bottom(FooterHeight);
        footer.SetActive(false);
        return footer;
    }

    /// <summary>A footer with a row of its own, which lies just where the list's last whole row does.</summary>
    public static (SceneObject Footer, T Row) BuildPinnedRow<T>(SceneObject card, Template<T> template) where T : Component
    {
        var footer = BuildFooter(card);
        var row = template.Create(footer);
        row.Transform.Place(new Vector2(0.5f, 0), UserRow.Width, UserRow.Height, 0, UserRow.CardInset);
        return (footer, row);
    }

    /// <param name="position">Where the player's row is in the list, from 0; -1 when there is none.</param>
    public static bool IsOutOfSight(ListView list, int position) =>
        position >= 0 && !list.IsItemVisible(position + 1) && !list.IsWholeItemInSight(position);
}
