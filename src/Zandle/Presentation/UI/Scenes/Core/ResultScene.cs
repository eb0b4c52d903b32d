using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Core;

/// <summary>The base of the screens that follow a game: some news, perhaps a celebration, and the buttons that lead on.</summary>
public abstract class ResultScene<TPresenter, TPresenterImpl> : ZandleScene<TPresenter, TPresenterImpl>
    where TPresenter : class, IPresenter
    where TPresenterImpl : TPresenter, new()
{
    private SceneObject _confetti = null!;

    public void OpenMainMenu(MainMenuViewModel mainMenu) => Navigator.OpenMainMenu(mainMenu);

    public void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd) => Navigator.OpenGame(game, interstitialAd);

    public void LaunchCompletionAnimation()
    {
        GetAudio()?.PlayWinSfx();
        _confetti.SetActive(true);
    }

    /// <param name="spacing">Between the news, which stand below each other.</param>
    protected void Build(float spacing, Action<SceneObject> buildNews, Action<SceneObject> buildButtons)
    {
        Kit.Background(Object);
        var content = AddFadingContent();
        _confetti = ConfettiView.Build(content); // behind what there is to read
        buildNews(ResultParts.News(content, spacing));
        buildButtons(ResultParts.Buttons(content));
    }
}
