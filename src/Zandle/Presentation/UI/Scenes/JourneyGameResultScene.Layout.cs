using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class JourneyGameResultScene
{
    private const float StarSize = 440;

    private TextLabel _title = null!;
    private TextLabel _description = null!;
    private TextLabel _progress = null!;
    private AbstractButton _btnContinue = null!;
    private AbstractButton _btnTryAgain = null!;
    private AbstractButton _btnMainMenu = null!;
    private Image _starProgress = null!;
    private SceneObject _starLight = null!;
    private SceneObject _star = null!;
    private SceneObject _reward = null!;
    private SceneObject _confetti = null!;
    private SceneObject _scorePlacement = null!;
    private SceneObject _crystalsPlacement = null!;
    private TextLabel _targetScore = null!;
    private JourneyTargetCrystalsView _targetCrystals = null!;

    public static void Register() => SceneRegistry.Register<JourneyGameResultScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var news = ResultParts.News(Object, 48);
        _title = Kit.Text(news, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        var prize = ResultParts.Slot(news, "Prize", StarSize, StarSize + 140);
        _starLight = ResultParts.Light(prize, StarSize * 2, 0.8f);
        _star = new SceneObject("Star", prize);
        _starProgress = ResultParts.Star(_star, StarSize);
        _reward = new SceneObject("Reward", prize);
        _reward.SetActive(false);
        ResultParts.Picture(_reward, "Journey/medal", StarSize + 40);

        _progress = Kit.Text(news, string.Empty, Kit.FontSize.Title, FontFace.Bold, Palette.Primary);
        _description = Kit.Text(news, string.Empty, Kit.FontSize.Body, color: Palette.MutedInk);
        BuildTarget(news);

        _confetti = ConfettiView.Build(Object);
        var buttons = ResultParts.Buttons(Object);
        _btnContinue = Kit.PrimaryButton(buttons, StringId.ContinueButton);
        _btnTryAgain = Kit.PrimaryButton(buttons, StringId.TryAgainButton);
        _btnMainMenu = Kit.TextButton(buttons, StringId.MainMenuButton);
        (SceneTransitionIn, SceneTransitionOut) = Kit.FadeTransition(Object);
    }

    private void BuildTarget(SceneObject news)
    {
        _scorePlacement = ResultParts.Slot(news, "TargetScore", 420, 120);
        var score = Kit.Card(_scorePlacement, 60);
        score.Add<RowLayout>(static row => (row.Spacing, row.StretchAcross) = (20, false));
        Kit.Icon(score, "Images/StarGold", 60, Color.White);
        _targetScore = Kit.Text(score, string.Empty, Kit.FontSize.Title, FontFace.Bold);

        _crystalsPlacement = ResultParts.Slot(news, "TargetCrystals", 720, 170);
        _targetCrystals = JourneyTargetCrystalsView.Build(Kit.Card(_crystalsPlacement));
    }
}
