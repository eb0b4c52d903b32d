/*
 * Builds the cards for the home page's row and returns the view of each, with its parts already
 * assigned. Daily goes straight to Card, which makes the frame, picture and two lines of text;
 * Tournament and Journey pass through Event, which adds a button, timers, a tag for coming events
 * and a notification dot. Each card sits in a slot of fixed size, and Place fills such a slot with
 * a pale ground while a card is awaited. The builders hand their labels to a callback, which
 * stores them in the view.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

/// <summary>Builds the cards of the home page, which all look alike: a picture, two lines and what a tap does.</summary>
internal static class HomeCards
{
    public const float Height = 566;

    private const float Width = 324;
    private const float Inset = 12;
    private const float PictureHeight = 236;
    private const float TextInset = 20;
    private const float ButtonHeight = 92;

    public static DailyChallengeCard Daily(SceneObject row, Arrival arrival) =>
        Card<DailyChallengeCard>(row, arrival, "Home/daily", StringId.DailyChallengeTitle, static (view, card, _, subtitle) =>
        {
            // The label is dropped because its text is fixed. The play hint and the completed mark
            // take the same place at the foot of the card, so the view is meant to show one of
            // them at a time.
            var (play, _) = Button(card, StringId.PlayButton);
            (view.Date, view.ActionHintPlay, view.ActionHintCompleted) = (subtitle, play.Object, Done(card));
        });

    /// <summary>
    /// The heading starts empty and is given to the view as its Title, to be filled with data
    /// later.
    /// </summary>
    public static TournamentCard Tournament(SceneObject row, Arrival arrival) =>
        Event<TournamentCard>(row, arrival, "Home/tournament", string.Empty, static (view, title) => view.Title = title);

    /// <summary>Keeps room for a card that the cloud may still bring, lest the others move under the player's finger.</summary>
    public static SceneObject Place(SceneObject row, Arrival arrival)
    {
        var slot = Slot(row, "Place");
        var ground = Kit.Surface(slot, Palette.Card.WithAlpha(0.5f), Kit.CardRadius);
        // The slot is already in the row and counts itself: the first rises after 0.05 seconds,
        // the third after 0.15.
        arrival.Rise(ground.Object, row.Children.Count * 0.05f);
        return slot;
    }

    public static JourneyEventCard Journey(SceneObject row, Arrival arrival) =>
        Event<JourneyEventCard>(row, arrival, "Home/journey", StringId.JourneyTitle, static (_, _) => { });

    /// <summary>
    /// The specific callback runs last, when the parts shared by event cards are already in the
    /// view.
    /// </summary>
    private static T Event<T>(SceneObject row, Arrival arrival, string picture, KitText title, Action<T, TextLabel> configure) where T : EventCard, new() =>
        Card<T>(row, arrival, picture, title, (view, card, heading, subtitle) =>
        {
            view.Subtitle = subtitle;
            (view.CardButton, view.CardButtonText) = Button(card, string.Empty);
            (view.StartTimer, view.StartTimerTime) = StartTime(card);
            (view.EndTimer, view.EndTimerTime) = Tag(card, string.Empty, Icons.Clock, Palette.Card, Palette.Ink);
            (view.SoonIcon, _) = Tag(card, StringId.SoonTitle, null, Palette.Reward, Palette.OnColor);
            view.NotificationIndicator = Kit.NotificationDot(card);
            configure(view, heading);
        });

    /// <summary>
    /// T decides which view the card carries and also names its slot. The row arranges the slot, so
    /// the card inside can rise without disturbing its neighbours.
    /// </summary>
    private static T Card<T>(SceneObject row, Arrival arrival, string picture, KitText title, Action<T, SceneObject, TextLabel, TextLabel> configure)
        where T : AbstractButton, new()
    {
        var slot = Slot(row, typeof(T).Name);
        var card = Kit.Card(slot);
        var image = new SceneObject("Picture", card);
        image.Transform.Top(PictureHeight, Inset, Inset, Inset);
        // The picture lets the pointer through, so a tap on it reaches the card.
        image.Add<Image>(image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>(picture), false));
        // The picture ends at 12 + 236 = 248 from the top. Both lines are 44 high, so the heading
        // covers 302 to 346 and the subtitle begins 4 below it.
        var heading = Line(card, title, FontFace.Bold, Palette.Ink, 302);
        var subtitle = Line(card, string.Empty, FontFace.Regular, Palette.MutedInk, 350);
        arrival.Rise(card, row.Children.Count * 0.05f);
        return Kit.Tappable<T>(card, card, view =>
        {
            (view.Content, view.DisabledLook) = (slot, image.Add<CanvasGroup>());
            configure(view, card, heading, subtitle);
        });
    }

    /// <summary>
    /// The preferred size is what the row reserves, so a placeholder and a finished card take up
    /// the same room.
    /// </summary>
    private static SceneObject Slot(SceneObject row, string name)
    {
        var slot = new SceneObject(name, row);
        slot.Add<LayoutElement>(static element => element.PreferredSize = new(Width, Height));
        return slot;
    }

    private static TextLabel Line(SceneObject card, KitText text, FontFace face, Color color, float top)
    {
        var label = Kit.Text(card, text, Kit.FontSize.Caption, face, color);
        label.Transform.Top(44, top, TextInset, TextInset);
        return label;
    }

    /// <summary>
    /// Only the look of a button: it gets no listener here, since the card as a whole is what can
    /// be tapped. It returns the face and the label so that the caller can keep either.
    /// </summary>
    private static (Panel Face, TextLabel Text) Button(SceneObject card, KitText text)
    {
        var face = Kit.Surface(card, Palette.PrimarySoft, name: "Button");
        face.Transform.Bottom(ButtonHeight, 28, 28, 28);
        var label = Kit.Text(face.Object, text, Kit.FontSize.Caption, FontFace.Medium, Palette.Primary);
        label.Transform.Fill(20, 0, 20);
        return (face, label);
    }

    /// <summary>Stands where the button will be.</summary>
    private static (SceneObject Group, TextLabel Time) StartTime(SceneObject card)
    {
        var group = new SceneObject("StartTimer", card);
        group.Transform.Bottom(ButtonHeight, 28, 28, 28);
        return (group, Kit.Text(group, string.Empty, Kit.FontSize.Body, FontFace.Bold));
    }

    /// <summary>
    /// Uses the same height and margins as Button, so that swapping the two does not shift the
    /// card's layout.
    /// </summary>
    private static SceneObject Done(SceneObject card)
    {
        var done = Kit.Surface(card, Palette.DoneSoft, name: "Done").Object;
        done.Transform.Bottom(ButtonHeight, 28, 28, 28);
        done.Add<RowLayout>(static row => (row.Spacing, row.Padding) = (12, new(20, 0, 20, 0)));
        Kit.Icon(done, Icons.Check, 36, Palette.DoneInk);
        Kit.Text(done, StringId.CompletedTitle, Kit.FontSize.Caption, FontFace.Medium, Palette.DoneInk);
        return done;
    }

    /// <summary>A small capsule on the lower edge of the picture.</summary>
    private static (SceneObject Tag, TextLabel Text) Tag(SceneObject card, KitText text, string? icon, Color color, Color ink)
    {
        var tag = Kit.Surface(card, color, name: "Tag").Object;
        // The width follows the content. The limit of 324 - 2 * 20 = 284 keeps a long text within
        // the margins of the lines below.
        Kit.FitWidth(tag, 56, 100, Width - 2 * TextInset, 24);
        // The capsule is 56 high and starts at 12 + 236 - 28 = 220, so it ends at 276 and its
        // middle lies on the picture's lower edge at 248.
        tag.Transform.Place(new(0.5f, 1), 100, 56, 0, -(Inset + PictureHeight - 28));
        // With the pivot at the top centre, a change of width spreads evenly to both sides.
        tag.Transform.Pivot = new Vector2(0.5f, 1);
        // Relies on the tag having a RowLayout by now, so this has to stay after FitWidth.
        tag.Get<RowLayout>()!.Spacing = 12;
        // The icon is added before the text, so it comes first in the row; null leaves the text
        // alone.
        if (icon is not null)
            Kit.Icon(tag, icon, 32, Palette.Primary);
        return (tag, Kit.Text(tag, text, Kit.FontSize.Caption, FontFace.Medium, ink));
    }
}
