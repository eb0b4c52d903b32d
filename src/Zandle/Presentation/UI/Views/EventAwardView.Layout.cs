/*
 * Builds an award in two forms, a large one with a title and a small tile without. Each lays out
 * its own parts, and both end in the private Build, which hands them to the view, with a badge
 * from Counter that is a child of the ground and so keeps to its corner.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class EventAwardView
{
    public const float Width = 432;
    public const float Height = 372;

    private const float Diameter = 248;

    public static Template<EventAwardView> Template { get; } = new(static parent =>
    {
        var award = new SceneObject("Award", parent);
        var ground = Kit.Surface(award, DailyChallengesMonthlySummaryView.WonGround, name: "Ground").Object;
        ground.Transform.Place(new(0.5f, 1), Diameter, Diameter);
        var icon = DailyChallengesMonthlySummaryView.Picture(ground);
        icon.Transform.Center(176, 176);

        var title = Kit.Text(award, string.Empty, Kit.FontSize.Body, FontFace.Medium);
        // At a height of 372 the disc leaves the lowest 124 free. The title takes 52 to 108 of
        // that and the date 6 to 50, so the lines do not touch.
        title.Transform.Bottom(56, 52);
        var date = Kit.Text(award, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk);
        date.Transform.Bottom(44, 6);
        return Build(award, title, date, icon, Counter(ground, 72, Kit.FontSize.Body, new(4, -4)));
    });

    /// <summary>A small tile without the award's name.</summary>
    public static EventAwardView BuildTile(SceneObject parent)
    {
        var tile = Kit.Surface(parent, DailyChallengesMonthlySummaryView.WonGround, 32, "Award").Object;
        var icon = DailyChallengesMonthlySummaryView.Picture(tile);
        icon.Transform.Place(new(0.5f, 1), 152, 152, 0, -24);
        var date = Kit.Text(tile, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk);
        date.Transform.Bottom(44, 16, 12, 12);
        // The null title is what tells SetData to leave out the name.
        return Build(tile, null, date, icon, Counter(tile, 56, Kit.FontSize.Caption, new(-6, -6)));
    }

    /// <summary>
    /// The badge is reached as the parent of its text, so hiding it hides both. It needs a count of
    /// at least 2 to show. A change to how Counter nests the text would break this.
    /// </summary>
    private static EventAwardView Build(SceneObject award, TextLabel? title, TextLabel date, ImageView icon, TextLabel counter) =>
        award.Add<EventAwardView>(view =>
        {
            (view._title, view._date, view._icon) = (title, date, icon);
            (view._counter, view._counterText, view._minCounterValue) = (counter.Object.Parent!, counter, 2);
        });

    /// <summary>How often it was won, on the upper right corner.</summary>
    private static TextLabel Counter(SceneObject ground, float size, float fontSize, Vector2 place)
    {
        // The border has the card's colour and sets the badge apart from the ground.
        var counter = Kit.Surface(ground, Palette.Primary, name: "Counter");
        (counter.BorderWidth, counter.BorderColor) = (6, Palette.Card);
        var text = Kit.Text(counter.Object, string.Empty, fontSize, FontFace.Bold, Palette.OnColor);
        Kit.FitWidth(counter.Object, size, size, 140, 20);
        // Anchored to the upper right corner: (4, -4) reaches a little past the right edge, while
        // (-6, -6) stays inside the tile.
        counter.Transform.Place(Vector2.One, size, size, place.X, place.Y);
        return text;
    }
}
