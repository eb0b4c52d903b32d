/*
 * Builds the month card of the daily challenges: a row with the names of the weekdays above a grid
 * for the days. Both come from Weeks with the same column width, so names and days line up.
 * Calendar makes the names and the blank cells itself and gives the widget the grid and a
 * template, from which BuildDay makes a single day.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Presentation.UI.Widgets;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    /// <summary>Six weeks and the names of their days.</summary>
    public const float CalendarHeight = 84 + 6 * DayHeight + 20;

    private const float DayWidth = 134;
    private const float DayHeight = 114;
    private const float DayDiameter = 100;

    /// <summary>
    /// Starts with Sunday, and Calendar creates the names and hands them over in this order.
    /// </summary>
    private static readonly StringId[] s_daysOfWeek =
    [
        StringId.DayOfWeekSundayLetter, StringId.DayOfWeekMondayLetter, StringId.DayOfWeekTuesdayLetter, StringId.DayOfWeekWednesdayLetter,
        StringId.DayOfWeekThursdayLetter, StringId.DayOfWeekFridayLetter, StringId.DayOfWeekSaturdayLetter,
    ];

    /// <summary>
    /// One template serves all calendars, so BuildDay must not keep anything that belongs to a
    /// single one.
    /// </summary>
    private static readonly Template<DailyChallengesDayItemView> s_day = new(BuildDay);

    /// <summary>A white card with a month's days.</summary>
    public static DailyChallengesCalendarWidget Calendar(SceneObject parent)
    {
        var card = Card(parent);
        card.Transform.Center(ContentWidth, CalendarHeight);
        var names = Weeks(card, "DaysOfWeek", 60);
        names.Transform.Place(new(0.5f, 1), 7 * DayWidth, 60, 0, -20);
        var days = Weeks(card, "Days", DayHeight);
        days.Transform.Place(new(0.5f, 1), 7 * DayWidth, 6 * DayHeight, 0, -84);
        return card.Add<DailyChallengesCalendarWidget>(view =>
        {
            // The Select creates scene objects as it runs; the spread into a collection runs it
            // right here and just once.
            view.DaysAbbreviation = [.. s_daysOfWeek.Select(name => Text(names, name, FontSize.Caption, FontFace.Medium, Palette.MutedInk).Object)];
            // Six blanks are enough to push the first of a month into the last of seven columns.
            // With 31 days that makes 37 cells, more than five rows hold, hence the six rows.
            view.EmptyDays = [.. Enumerable.Range(0, 6).Select(_ => new SceneObject("EmptyDay", days))];
            (view.DaysContainer, view.DayTemplate) = (days.Transform, s_day);
        });
    }

    private static SceneObject Weeks(SceneObject parent, string name, float rowHeight)
    {
        var weeks = new SceneObject(name, parent);
        weeks.Add<GridLayout>(grid => (grid.Columns, grid.CellSize, grid.Alignment) = (7, new(DayWidth, rowHeight), Vector2.Zero));
        return weeks;
    }

    private static CalendarButton BuildDay(SceneObject parent)
    {
        // Gets no size of its own, as the grid's cells set it.
        var item = new SceneObject("Day", parent);
        // Catches taps in the whole cell of 134 by 114, not just on the circle of 100.
        Surface(item, Color.Clear, 0).CatchesPointer = true;
        var face = Group(item, "Face");
        face.Transform.Center(DayDiameter, DayDiameter);
        var background = Surface(face, Palette.Primary, name: "Selected");
        var ring = Ring(face, DayDiameter - 12, 8);
        var number = Text(face, string.Empty, FontSize.Body, FontFace.Medium);
        // Added after the number, so it lies on top of it.
        var mark = Surface(face, Palette.Done, name: "Completed");
        mark.Transform.Center(DayDiameter - 20, DayDiameter - 20);
        Icon(mark.Object, Icons.Check, 44, Palette.OnColor);
        return Tappable<CalendarButton>(item, face, view =>
        {
            view.DisabledLook = null; // it has colours of its own for days that are still to come
            (view.Text, view.Background, view.CalendarStar, view.ProgressBar) = (number, background, mark.Object, ring);
            (view.TextColorActive, view.TextColorInactive, view.TextColorSelected) = (Palette.Ink, Palette.FaintInk, Palette.OnColor);
            (view.ProgressBarFillColor, view.ProgressBarFillColorSelected) = (Palette.Done, Palette.OnColor);
        });
    }
}
