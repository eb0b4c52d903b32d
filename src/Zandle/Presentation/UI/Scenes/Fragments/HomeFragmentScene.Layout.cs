/*
 * Builds the object tree of the home page and fills the fields through which the rest of the class
 * shows data and binds clicks. Register gives the registry a callback that runs Build on the
 * scene. Build lays the background and the heading, then one column with the header, the body and
 * the strip of cards, and passes a single Arrival along so that these parts rise as the page
 * appears. The fields start as null, so nothing may touch them before Build has run.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

public sealed partial class HomeFragmentScene
{
    /// <summary>Where the game's name stands, as a share of the screen's height.</summary>
    private const float HeadingHeight = 0.84f;

    private const float DecorationHeight = 700;
    private const float Margin = 48;
    private const float CardsMargin = 36;
    private const float CardsGap = 18;
    /// <summary>
    /// Lifts the strip 76 above the tab bar. BuildBody adds the strip's height and 40 more to this
    /// for its own bottom inset, so a change here moves both.
    /// </summary>
    private const float CardsBottom = Kit.TabBarHeight + 76;

    private HolidayEventsContentView _holidayEventsContentView = null!;
    private ImageView _avatar = null!;
    private SceneObject _avatarIndicator = null!;
    private RoundButton _btnAwards = null!;
    private RoundButton _btnLeaderboard = null!;
    private RoundButton _btnSettings = null!;
    private SceneObject _body = null!;
    private SceneObject _bestScoreContainer = null!;
    private TextLabel _bestScore = null!;
    private AbstractButton _btnStartGame = null!;
    private AbstractButton _btnContinueGame = null!;
    private AbstractButton _btnNewGame = null!;
    private CardsScrollView _cards = null!;
    private DailyChallengeCard _dailyChallengeCard = null!;
    private SceneObject _tournamentPlace = null!;
    private TournamentCard _tournamentCard = null!;
    private JourneyEventCard _journeyEventCard = null!;

    public static void Register() => SceneRegistry.Register<HomeFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        _holidayEventsContentView = HolidayDecorations.BuildPlace(Kit.Background(Object), DecorationHeight);
        // False also when there is no parent or its controller is another scene, and then the page
        // arrives with no delay.
        var isAfterStart = Node.ParentNode?.Controller is MainMenuScene { IsAfterStart: true };
        var arrival = Object.Add<Arrival>(arrival => arrival.RiseDelay = isAfterStart ? Wordmark.GlideSeconds / 2 : 0);
        // The heading takes part in the arrival only after a start; otherwise it gets null.
        Wordmark.BuildHeading(Object, HeadingHeight, isAfterStart ? arrival : null);
        var column = Kit.Column(Object, Screen.ReferenceWidth);
        BuildHeader(column, arrival);
        BuildBody(column, arrival);
        BuildCards(column, arrival);
    }

    private void BuildHeader(SceneObject column, Arrival arrival)
    {
        var header = new SceneObject("Header", column);
        header.Transform.Fill();
        arrival.Rise(header, 0);
        _avatar = Kit.Avatar(header, 112);
        _avatar.Transform.Place(new(0, 1), 112, 112, Margin - 4, -44);
        _avatarIndicator = Kit.NotificationDot(_avatar.Object);
        _btnAwards = Button(Icons.Award, 2);
        _btnLeaderboard = Button(Icons.Leaderboard, 1);
        _btnSettings = Button(Icons.Settings, 0);

        RoundButton Button(string icon, int fromRight)
        {
            var button = Kit.RoundButton(header, icon);
            // Each step to the left is 124, the width of 104 and a gap of 20: settings stands at
            // -48, leaderboard at -172 and awards at -296 from the right edge.
            button.Transform.Place(new(1, 1), 104, 104, -Margin - fromRight * 124, -48);
            return button;
        }
    }

    private void BuildBody(SceneObject column, Arrival arrival)
    {
        _body = new SceneObject("Body", column);
        _body.Transform.Fill(0, 140, 0, CardsBottom + HomeCards.Height + 40);
        // Ties the upper edge to the heading's height instead of the column's top, so both move
        // with the one constant.
        _body.Transform.AnchorMax = new(1, HeadingHeight);
        arrival.Rise(_body, 0);
        _body.Add<ColumnLayout>(static body => (body.Spacing, body.StretchAcross) = (24, false));
        _bestScoreContainer = new SceneObject("BestScore", _body);
        _bestScoreContainer.Add<ColumnLayout>(static score => score.Padding = new(0, 0, 0, 16));
        Kit.Text(_bestScoreContainer, StringId.BestScoreText, Kit.FontSize.Caption, FontFace.Medium, Palette.MutedInk);
        _bestScore = Kit.Text(_bestScoreContainer, string.Empty, Kit.FontSize.Score, FontFace.Bold);
        _btnStartGame = Kit.PrimaryButton(_body, StringId.StartGameButton);
        _btnContinueGame = Kit.PrimaryButton(_body, StringId.ContinueGameButton);
        _btnNewGame = Kit.SecondaryButton(_body, StringId.NewGameButton);
    }

    private void BuildCards(SceneObject column, Arrival arrival)
    {
        var strip = new SceneObject("Cards", column);
        strip.Transform.Bottom(HomeCards.Height, CardsBottom, CardsMargin, CardsMargin);
        var row = new SceneObject("Row", strip);
        row.Transform.Place(new(0, 0.5f), 0, HomeCards.Height);
        row.Add<RowLayout>(static row => row.Spacing = CardsGap);
        // The row is placed with no width of its own and takes it from the cards, so the scroll
        // area's content grows and shrinks with them.
        row.Add<ContentFitter>(static fitter => (fitter.Horizontal, fitter.Vertical) = (true, false));
        var scroll = strip.Add<ScrollArea>(scroll => (scroll.Content, scroll.Vertical) = (row.Transform, false));
        _cards = strip.Add<CardsScrollView>(view => view.Scroll = scroll);
        _dailyChallengeCard = HomeCards.Daily(row, arrival);
        _tournamentPlace = HomeCards.Place(row, arrival);
        _tournamentCard = HomeCards.Tournament(row, arrival);
        // Until the tournament's state is known, the place stands in the strip and the card is
        // hidden; SetTournamentCardVisible ends that.
        _tournamentCard.SetVisible(false);
        _journeyEventCard = HomeCards.Journey(row, arrival);
    }
}
