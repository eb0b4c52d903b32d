/*
 * Builds the page of one month: title, cup, progress with its bar, and calendar, from top to
 * bottom. Cup, progress and calendar have fixed distances from the upper edge, and the calendar's
 * room takes the height that is left above the given bottom. The finished parts are then handed to
 * the view.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class ZandleDailyChallengesAlbumPage
{
    /// <summary>The middle of the cup, from the page's upper edge.</summary>
    public const float CupMiddle = 300;

    /// <summary>
    /// These sizes depend on each other: the cup spans 170 to 430 from the upper edge, the text 446
    /// to 496 and the bar 508 to 530, and the calendar starts at 560. Moving one means checking its
    /// neighbours.
    /// </summary>
    private const float CupSize = 260;
    private const float ProgressTop = 446;
    private const float CalendarTop = 560;

    // What is not won yet is there, but pale.
    private static readonly Color s_disabledCupColor = Color.White.WithAlpha(0.36f);

    /// <param name="bottom">Room that the page leaves free for what lies below it.</param>
    public static Template<DailyChallengesAlbumPage<ZandleDailyChallengeAlbumPagePresenter, DailyChallengeGameViewModel>> Template(float bottom) =>
        new(parent => Build(parent, bottom));

    private static ZandleDailyChallengesAlbumPage Build(SceneObject parent, float bottom)
    {
        var page = new SceneObject("Month", parent);
        var column = Kit.Column(page);
        var month = Kit.Text(column, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        month.Transform.Top(Kit.HeaderHeight, 0, 150, 150);
        var cup = Kit.Picture(column, CupSize, CupSize);
        // Offsets from the upper edge are negative downward, and this one places the cup's top:
        // 130 - 300 = -170. Half the size is added so that the middle stays at CupMiddle when
        // CupSize changes.
        cup.Transform.Place(new(0.5f, 1), CupSize, CupSize, 0, CupSize / 2 - CupMiddle);
        var progress = Kit.Text(column, string.Empty, Kit.FontSize.Body, FontFace.Medium);
        progress.Transform.Top(50, ProgressTop);
        var bar = Kit.Bar(column);
        bar.Transform.Place(new(0.5f, 1), 400, 22, 0, -ProgressTop - 62);
        var room = new SceneObject("Room", column);
        room.Transform.Fill(0, CalendarTop, 0, bottom);
        var calendar = Kit.Calendar(room);
        return page.Add<ZandleDailyChallengesAlbumPage>(view =>
        {
            (view.DailyChallengesMonth, view.CupImage, view.CalendarWidget) = (month, cup, calendar);
            (view.MonthlyProgress, view.MonthlyProgressBar) = (progress, bar);
            (view.EnabledCupColor, view.DisabledCupColor) = (Color.White, s_disabledCupColor);
        });
    }
}
