using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class DailyChallengeGameResultScene
{
    private const float StarSize = 480;

    private TextLabel _title = null!;
    private TextLabel _progress = null!;
    private AbstractButton _btnContinue = null!;
    private AbstractButton _btnTryAgain = null!;
    private AbstractButton _btnMainMenu = null!;
    private Image _starProgress = null!;
    private SceneObject _light = null!;
    private SceneObject _confetti = null!;

    public static void Register() => SceneRegistry.Register<DailyChallengeGameResultScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var news = ResultParts.News(Object, 60);
        Kit.Text(news, StringId.DailyChallengesTutorialTitle, Kit.FontSize.Body, FontFace.Medium, Palette.MutedInk);
        _title = Kit.Text(news, string.Empty, Kit.FontSize.Score, FontFace.Bold);
        var star = ResultParts.Slot(news, "Star", StarSize, StarSize + 120);
        _light = ResultParts.Light(star, StarSize * 2, 0.8f);
        _starProgress = ResultParts.Star(star, StarSize);
        _progress = Kit.Text(news, string.Empty, Kit.FontSize.Title, FontFace.Bold);

        _confetti = ConfettiView.Build(Object);
        var buttons = ResultParts.Buttons(Object);
        _btnContinue = Kit.PrimaryButton(buttons, StringId.ContinueButton);
        _btnTryAgain = Kit.PrimaryButton(buttons, StringId.TryAgainButton);
        _btnMainMenu = Kit.TextButton(buttons, StringId.MainMenuButton);
        (SceneTransitionIn, SceneTransitionOut) = Kit.FadeTransition(Object);
    }
}
