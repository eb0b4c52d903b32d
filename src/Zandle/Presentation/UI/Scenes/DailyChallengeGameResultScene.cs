using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The end of a daily challenge: a star filled as far as the player came.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class DailyChallengeGameResultScene
    : ZandleScene<IDailyChallengeGameResultContract.IDailyChallengeGameResultPresenter, DailyChallengeGameResultPresenter>,
        IDailyChallengeGameResultContract.IDailyChallengeGameResultView
{
    public const string Endpoint = "DailyChallengeGameResult";

    private float _reached;

    public void SetTitle(string title) => _title.Text = title;

    public void SetProgress(string text, float progress) => (_progress.Text, _reached) = (text, progress);

    public void SetBtnContinueVisible(bool visible) => _btnContinue.SetVisible(visible);

    public void SetBtnTryAgainVisible(bool visible) => _btnTryAgain.SetVisible(visible);

    public void SetBtnMainMenuVisible(bool visible) => _btnMainMenu.SetVisible(visible);

    public void SetLightVisible(bool visible) => _light.SetActive(visible);

    public void LaunchCompletionAnimation()
    {
        GetAudio()?.PlayWinSfx();
        _confetti.SetActive(true);
    }

    public void OpenMainMenu(MainMenuViewModel mainMenu) => Navigator.OpenMainMenu(mainMenu);

    public void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd) => Navigator.OpenGame(game, interstitialAd);

    protected override void BindView()
    {
        _btnContinue.OnClickListener = _ => Presenter.OnBtnContinueClick();
        _btnTryAgain.OnClickListener = _ => Presenter.OnBtnTryAgainClick();
        _btnMainMenu.OnClickListener = _ => Presenter.OnBtnMainMenuClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        if (OpenSceneArgs.Read(Args) is { } data)
            Presenter.OnCreateView(data);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        StartRoutine(ResultParts.CountUp(share => _starProgress.FillAmount = _reached * share));
        Presenter.OnViewReady();
    }

    protected override void OnBackButtonPressed()
    {
        if (_btnContinue.IsVisible)
            Presenter.OnBtnContinueClick();
        else
            Presenter.OnBtnMainMenuClick();
    }

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        Presenter.DetachView();
    }

    /// <summary>The game that has ended.</summary>
    public sealed class OpenSceneArgs(GameResultViewModel? data) : SceneArgs<GameResultViewModel>(data);
}
