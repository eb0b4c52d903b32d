/*
 * Builds the object tree of the journey screen and fills the fields that the scene works with
 * later. Register gives the scene registry a callback that runs Build, which adds background,
 * landscape, map, footer and header in that order. The map is a clipped scroll view; its content
 * is one tall path that carries the trail, the crystals, a view for each level and the medal. The
 * timer pill and the footer start hidden and appear once there is an end time or a level to play.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class JourneyScene
{
    private const float TimerHeight = 60;
    /// <summary>
    /// The timer pill is shifted down from the header's lower edge by the same half height, 30, so
    /// map and pill use one offset and must change together.
    /// </summary>
    private const float MapTop = Kit.HeaderHeight + TimerHeight / 2;
    private const float FooterHeight = 200;
    private const float MistHeight = 440;
    private const float HazeHeight = 130;
    private const float MedalSize = 300;

    /// <summary>Crystals that lie beside the path: after which level, how far from the middle, how large and how turned.</summary>
    private static readonly (int Kind, float Level, float X, float Size, float Turn)[] s_crystals =
    [
        (1, 1.6f, -330, 84, -14),
        (4, 3.4f, -380, 72, 16),
        (5, 5.2f, 330, 88, -10),
        (1, 7.2f, 400, 64, 20),
        (6, 8.6f, -300, 84, -18),
        (2, 10.4f, -40, 60, 8),
        (3, 11.6f, 340, 90, 14),
        (5, 14.2f, -330, 84, -12),
    ];

    private AbstractButton _btnClose = null!;
    private AbstractButton _btnInfo = null!;
    private AbstractButton _btnPlay = null!;
    private SceneObject _timerPill = null!;
    private TextLabel _timerText = null!;
    private JourneyLandscape _landscape = null!;
    private ScrollRectEx _scroll = null!;
    private JourneyTrail _trail = null!;
    /// <summary>
    /// Holds level n at index n - 1; lookups by level number rely on it.
    /// </summary>
    private List<JourneyLevelView> _levels = [];
    private SceneObject _journeyWon = null!;
    private CanvasGroup _medal = null!;

    public static void Register() => SceneRegistry.Register<JourneyScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var content = AddFadingContent();
        _landscape = JourneyLandscape.Build(content);
        // The landscape starts at the same height as the map, so that mountains and path share
        // their upper end.
        _landscape.Transform.Fill(top: MapTop);
        BuildMap(content);
        BuildFooter(content);

        var header = Kit.Header(Kit.Column(content), StringId.JourneyTitle);
        _btnClose = Kit.RoundButton(header, Icons.Back);
        _btnClose.Transform.Place(new(0, 0.5f), 104, 104);
        _btnInfo = Kit.RoundButton(header, Icons.Info);
        _btnInfo.Transform.Place(new(1, 0.5f), 104, 104);
        BuildTimer(header);
    }

    private void BuildTimer(SceneObject header)
    {
        var pill = Kit.Surface(header, Palette.Card, name: "Timer");
        pill.Shadow = new(Palette.Shadow, 4, 16);
        _timerPill = pill.Object;
        Kit.FitWidth(_timerPill, TimerHeight, 160, 700, 26);
        _timerPill.Transform.Place(new(0.5f, 0), 160, TimerHeight, 0, -TimerHeight / 2);
        _timerPill.Get<RowLayout>()!.Spacing = 12;
        Kit.Icon(_timerPill, Icons.Clock, 32, Palette.Primary);
        _timerText = Kit.Text(_timerPill, string.Empty, Kit.FontSize.Caption, FontFace.Medium);
        // Stays hidden until SetTimerDuration, so that no empty pill shows for an event without a
        // known end.
        _timerPill.SetActive(false);
    }

    private void BuildMap(SceneObject parent)
    {
        var map = new SceneObject("Map", parent);
        map.Transform.Fill(top: MapTop);
        // The panel is clear, so the landscape behind the map can be seen between the levels.
        map.Add<Panel>(static panel => panel.Color = Color.Clear);
        map.Add<Clip>();
        var path = new SceneObject("Path", map);
        // The path hangs from the top middle of the map, while its items are placed from its
        // bottom middle, so their heights count upwards from the foot of the mountain.
        path.Transform.Place(new(0.5f, 1), Screen.ReferenceWidth, JourneyPath.Height);

        var trail = new SceneObject("Trail", path);
        trail.Transform.Place(new(0.5f, 0), 0, 0);
        // The trail runs under the levels and must not take the pointer from what can be tapped or
        // dragged there.
        _trail = trail.Add<JourneyTrail>(static trail => trail.CatchesPointer = false);
        foreach (var (kind, level, x, size, turn) in s_crystals)
        {
            var crystal = Kit.Icon(path, $"Journey/Crystals/{kind}", size, Color.White).Transform;
            // Only the height comes from the path; the sideways place is the table's own. The
            // first crystal stands at the height of level 1.6, between levels 1 and 2, and 330
            // left of the middle.
            crystal.Place(new(0.5f, 0), size, size, x, JourneyPath.At(level).Y);
            crystal.LocalEulerAngles = new(0, 0, turn);
        }

        // Levels count from 1 and are built in rising order, which puts level 3 at index 2.
        _levels = [.. Enumerable.Range(1, JourneyPath.Levels).Select(number => JourneyLevelView.Build(path, number))];
        BuildSummit(path);
        _scroll = map.Add<ScrollRectEx>(scroll => scroll.Content = path.Transform);

        // Path and mountains come to an end below the title, but not at an edge.
        var haze = Kit.Surface(parent, Color.White, 0, "Haze");
        haze.Transform.Top(HazeHeight, MapTop);
        // The haze has to match the background where it begins, so its colour is mixed from the
        // first two stops by the share of the screen above MapTop. If MapTop were a tenth of the
        // screen's height, the colour would lie a tenth of the way from the first stop to the
        // second.
        var sky = Color.Lerp(Palette.Background.Stops[0].Color, Palette.Background.Stops[1].Color, MapTop / Screen.Size.Y);
        haze.Gradient = new(sky, sky.WithAlpha(0));
    }

    /// <summary>The medal waits faintly where the path ends.</summary>
    private void BuildSummit(SceneObject path)
    {
        var summit = new SceneObject("Summit", path);
        summit.Transform.Place(new(0.5f, 0), MedalSize, MedalSize, JourneyPath.Summit.X, JourneyPath.Summit.Y);
        // With the pivot in the centre, JourneyPath.Summit marks the middle of the medal and not
        // an edge of its square.
        summit.Transform.Pivot = new(0.5f);
        _journeyWon = new SceneObject("Won", summit);
        Kit.Light(_journeyWon, 900, 0.2f);
        var title = Kit.Text(_journeyWon, StringId.JourneyWonTitle, Kit.FontSize.Title, FontFace.Bold);
        title.Transform.Place(new Vector2(0.5f, 1), Kit.ContentWidth, 90, 0, 110);

        var ground = Kit.Surface(summit, Palette.Card, name: "Ground");
        ground.Shadow = new(Palette.Shadow, 10, 36);
        _medal = Kit.Drawing(summit, "Journey/medal", MedalSize * 0.72f).Object.Add<CanvasGroup>();
        // Needs both _journeyWon and _medal, so it comes after they are made.
        ShowMedal(isWon: false);
    }

    /// <summary>The button stands in a mist that the path comes out of.</summary>
    private void BuildFooter(SceneObject parent)
    {
        var footer = new SceneObject("Footer", parent);
        footer.Transform.Bottom(MistHeight);
        var mist = Kit.Surface(footer, Color.White, 0, "Mist");
        var ground = Palette.Background.Stops[1].Color;
        // The stops run from top to bottom: clear at the upper edge, nearly solid at 0.45 and
        // solid from 0.62 on. Of the 440 in MistHeight, that leaves about the lowest 167 without
        // any view of the path.
        mist.Gradient = new(new(0, ground.WithAlpha(0)), new(0.25f, ground.WithAlpha(0.45f)), new(0.45f, ground.WithAlpha(0.88f)), new(0.62f, ground));
        _btnPlay = Kit.PrimaryButton(footer, StringId.PlayButton);
        _btnPlay.Transform.Place(new(0.5f, 0), 800, 150, 0, 64);
        // The whole footer becomes the button's content, mist included, and starts hidden until
        // SetPlayableLevel decides whether there is a level to play.
        _btnPlay.Content = footer;
        footer.SetActive(false);
    }

    /// <summary>
    /// Winning brings the title and the light and shows the medal in full; otherwise the medal
    /// takes the alpha of the monthly summary's NotWon colour, so a change there shows here too.
    /// </summary>
    private void ShowMedal(bool isWon)
    {
        _journeyWon.SetActive(isWon);
        _medal.Alpha = isWon ? 1 : DailyChallengesMonthlySummaryView.NotWon.A;
    }
}
