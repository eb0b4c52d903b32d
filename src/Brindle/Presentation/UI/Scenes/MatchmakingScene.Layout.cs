/*
 * Builds the scene objects of the waiting page and keeps those that the rest of the class fills,
 * shows or listens to. Register hands SceneRegistry a callback that runs Build on the scene; Build
 * lays out background, header and a centred stage, then lets BuildPlayers put both player cards,
 * the game icon and the versus sign on the cloth. The fields start as null despite their types, so
 * nothing may bind or fill them before Build has run.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class MatchmakingScene
{
    private const float ClothWidth = 1024;
    private const float ClothHeight = 1080;
    private const float IconHeight = 240;
    private const float CardInset = 36;
    private const float Gap = 64;

    private AbstractButton _btnHome = null!;
    private TextLabel _gameVariant = null!;
    private GameIconView _gameIcon = null!;
    private PlayerPreviewCardView _leftPlayerCard = null!;
    private PlayerPreviewCardView _rightPlayerCard = null!;
    private GameAdviceView _gameAdvice = null!;
    private SceneObject _indicatorSearchingPlayer = null!;

    public static void Register() => SceneRegistry.Register<MatchmakingScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var content = AddFadingContent();
        var column = Kit.Column(content);
        var header = Kit.Header(column, string.Empty);
        // Taken before the home button joins the header, so that First meets the label Kit.Header
        // made. It stays empty until SetGameDetails names the game.
        _gameVariant = header.GetInChildren<TextLabel>().First();
        _btnHome = Kit.RoundButton(header, Icons.Home, 96);
        _btnHome.Transform.Place(new(0, 0.5f), 96, 96);

        var place = new SceneObject("Place", content);
        place.Transform.Fill(top: Kit.HeaderHeight);
        var stage = new SceneObject("Stage", place);
        // The cloth hangs from the stage's top and the advice stands at its bottom, so the added
        // Gap is what keeps 64 between them.
        stage.Transform.Center(ClothWidth, ClothHeight + Gap + GameAdviceView.Height);
        BuildPlayers(stage);
        var advice = new SceneObject("Advice", stage);
        advice.Transform.Bottom(GameAdviceView.Height, 0, 20, 20);
        _gameAdvice = GameAdviceView.Build(advice);
    }

    private void BuildPlayers(SceneObject stage)
    {
        var players = new SceneObject("Players", stage);
        players.Transform.Top(ClothHeight);
        var cloth = PlayersGameCardView.Build(players).Cloth;
        var icon = new SceneObject("IconPlace", cloth);
        icon.Transform.Place(new(0.5f, 1), 420, IconHeight, 0, -8);
        _gameIcon = GameIconView.Build(icon, Palette.OnColor);

        _leftPlayerCard = PlayerPreviewCardView.Build(cloth, string.Empty);
        _rightPlayerCard = PlayerPreviewCardView.Build(cloth, StringId.MatchmakingSearchingText);
        PlaceCard(_leftPlayerCard, 0);
        PlaceCard(_rightPlayerCard, 1);
        // The rings lie in the right card's empty avatar place and are switched by
        // SetOpponentPlayerLoaderVisible.
        _indicatorSearchingPlayer = SearchRingsView.Build(_rightPlayerCard.EmptyAvatarPlace).Object;
        var versus = new SceneObject("VersusPlace", cloth);
        // CardInset plus the card's height is the upper edge of the cards, so the sign stands 210
        // below that edge.
        versus.Transform.Place(new(0.5f, 0), 104, 104, 0, CardInset + PlayerPreviewCardView.Height - 210);
        VersusIconView.Build(versus);
    }

    /// <summary>
    /// Side is both the horizontal anchor and the choice of sign: 0 moves the card 36 in from the
    /// left, 1 moves it -36, in from the right.
    /// </summary>
    private static void PlaceCard(PlayerPreviewCardView card, float side) => card.Transform.Place(
        new(side, 0), PlayerPreviewCardView.Width, PlayerPreviewCardView.Height, side == 0 ? CardInset : -CardInset, CardInset);
}
