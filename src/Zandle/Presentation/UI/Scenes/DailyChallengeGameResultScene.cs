/*
 * Shows how a daily challenge ended and passes the player's choice on. The finished game arrives
 * in OpenSceneArgs and goes to the presenter's OnCreateView, and the presenter fills the screen
 * through the setters. OnViewReady follows once the scene has entered. Buttons and the back key do
 * no more than call the presenter, which stays attached until the scene is destroyed.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The end of a daily challenge: a star filled as far as the player came.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class DailyChallengeGameResultScene
    : StarResultScene<IDailyChallengeGameResultContract.IDailyChallengeGameResultPresenter, DailyChallengeGameResultPresenter>,
        IDailyChallengeGameResultContract.IDailyChallengeGameResultView
{
    public const string Endpoint = "DailyChallengeGameResult";

    public void SetTitle(string title) => _title.Text = title;

    public void SetBtnContinueVisible(bool visible) => BtnContinue.SetVisible(visible);

    public void SetBtnTryAgainVisible(bool visible) => BtnTryAgain.SetVisible(visible);

    public void SetBtnMainMenuVisible(bool visible) => BtnMainMenu.SetVisible(visible);

    public void SetLightVisible(bool visible) => _light.SetActive(visible);

    protected override void BindView()
    {
        BtnContinue.OnClickListener = _ => Presenter.OnBtnContinueClick();
        BtnTryAgain.OnClickListener = _ => Presenter.OnBtnTryAgainClick();
        BtnMainMenu.OnClickListener = _ => Presenter.OnBtnMainMenuClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // With no data in Args, OnCreateView is skipped, yet OnViewReady still follows, so the
        // presenter can't count on having a game there.
        if (OpenSceneArgs.Read(Args) is { } data)
            Presenter.OnCreateView(data);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    protected override void OnBackButtonPressed()
    {
        // Back stands for a button: Continue while that one is visible, otherwise the main menu,
        // even if Try again is showing.
        if (BtnContinue.IsVisible)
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
