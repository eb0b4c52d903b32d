/*
 * Builds the awards shelf: a header with a back button, two tabs, and a pager with a page for
 * daily awards and one for events. Build fills the fields that the rest of the class binds to, and
 * the templates here go to the adapters that fill the two scroll areas. The same layout serves as
 * a screen and as a dialog, and differs only in where its background lies.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

public sealed partial class AwardsFragmentScene
{
    /// <summary>
    /// Used for the tabs themselves and for the top of the pager, so that both move together.
    /// </summary>
    private const float TabsHeight = 112;

    /// <summary>Awards that are on the device are there before that, and the empty shelf does not flash up.</summary>
    private const float SecondsToEmptyShelf = 0.3f;

    private readonly Template<DailyChallengesAnnualSummaryView> _annualSummaryViewRef = DailyChallengesAnnualSummaryView.Template;
    private readonly Template<DailyChallengesMonthlySummaryView> _monthlySummaryViewRef = DailyChallengesMonthlySummaryView.Template;
    private readonly Template<EventAwardsBlockView> _eventAwardsBlockViewRef = EventAwardsBlockView.Template;
    private readonly Template<EventAwardView> _eventAwardViewRef = EventAwardView.Template;

    private AbstractButton _btnClose = null!;
    private MenuTabButton _btnDaily = null!;
    private MenuTabButton _btnEvents = null!;
    private ViewPager _viewPager = null!;
    private Transform _annualSummaries = null!;
    private Transform _eventsAwardsBlocks = null!;
    private SceneObject _noEventsAwards = null!;

    public static void Register() => SceneRegistry.Register<AwardsFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        // As a screen, the background lies outside the fading content and is there from the start.
        // As a dialog, it is part of that content and fades in with it, over the scene below.
        if (!Node.IsDialog)
            Kit.Background(Object);
        var content = AddFadingContent();
        if (Node.IsDialog)
            Kit.Background(content);

        var column = Kit.Column(content);
        _btnClose = Kit.RoundButton(Kit.Header(column, StringId.AwardsTitle), Icons.Back);
        _btnClose.Transform.Place(new(0, 0.5f), 104, 104);
        var tabs = Kit.TabsHeader(column);
        tabs.Transform.Top(TabsHeight, Kit.HeaderHeight);
        _btnDaily = Kit.SegmentTab(tabs, StringId.AwardsDailyPageTitle);
        _btnEvents = Kit.SegmentTab(tabs, StringId.AwardsEventsPageTitle);

        _viewPager = Kit.Pager(content);
        // The pager starts below the header and the tabs, with a gap of 16.
        _viewPager.Transform.Fill(top: Kit.HeaderHeight + TabsHeight + 16);
        // Pages are numbered in the order they are created here, and DailyAwardsPage (0) and
        // EventsAwardsPage (1) rely on it: Daily has to come first.
        _annualSummaries = Kit.Scroll(Page("Daily")).Content;
        var events = Page("Events");
        // The empty shelf shares its page with the list of blocks; SetEventsAwards shows it when
        // there are no blocks.
        _noEventsAwards = BuildEmptyShelf(events);
        _eventsAwardsBlocks = Kit.Scroll(events).Content;
    }

    private SceneObject Page(string name) => new(name, _viewPager.Content.Object);

    /// <summary>Shows faintly what can stand here.</summary>
    private static SceneObject BuildEmptyShelf(SceneObject page)
    {
        var shelf = new SceneObject("NoAwards", page);
        shelf.Transform.Center(Kit.ContentWidth, 720, 0, 40);
        shelf.Add<Arrival>().Rise(shelf, SecondsToEmptyShelf);
        // The medal comes after the two cups and stands between them, larger than both.
        Prize("Cups/d7_cup_13_highpoly", 220, -300);
        Prize("Cups/d7_cup_14_highpoly", 220, 300);
        Prize("Journey/medal", 320, 0);
        Kit.Text(shelf, StringId.AwardsNoRewardsTitle, Kit.FontSize.Title, FontFace.Bold).Transform.Top(80, 400, 60, 60);
        Kit.Paragraph(shelf, StringId.AwardsNoRewardsMessage).Transform.Top(170, 500, 120, 120);
        return shelf;

        void Prize(string picture, float diameter, float x)
        {
            var ground = Kit.Surface(shelf, Palette.Card, name: "Prize");
            ground.Shadow = new(Palette.Shadow, 8, 28);
            // Lines up the middles of prizes of different size, measured from the top of the
            // shelf: the medal of 320 starts at 0, a cup of 220 starts (320 - 220) / 2 = 50 lower,
            // and both have their middle at 160.
            ground.Transform.Place(new Vector2(0.5f, 1), diameter, diameter, x, -(320 - diameter) / 2);
            // The picture takes about two thirds of its disc. NotWon belongs to the monthly
            // summary view, so a change there shows here too.
            Kit.Icon(ground.Object, picture, diameter * 0.66f, DailyChallengesMonthlySummaryView.NotWon);
        }
    }
}
