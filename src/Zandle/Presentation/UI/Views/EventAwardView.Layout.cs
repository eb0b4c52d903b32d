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

        var counter = Kit.Surface(ground, Palette.Primary, name: "Counter");
        (counter.BorderWidth, counter.BorderColor) = (6, Palette.Card);
        var counterText = Kit.Text(counter.Object, string.Empty, Kit.FontSize.Body, FontFace.Bold, Palette.OnColor);
        Kit.FitWidth(counter.Object, 72, 72, 140, 20);
        counter.Transform.Place(new(1, 1), 72, 72, 4, -4);

        var title = Kit.Text(award, string.Empty, Kit.FontSize.Body, FontFace.Medium);
        title.Transform.Bottom(56, 52);
        var date = Kit.Text(award, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk);
        date.Transform.Bottom(44, 6);
        return award.Add<EventAwardView>(view =>
        {
            (view._title, view._date, view._icon) = (title, date, icon);
            (view._counter, view._counterText, view._minCounterValue) = (counter.Object, counterText, 2);
        });
    });
}
