/*
 * Passes calls between the screen at the end of a journey level and its presenter: texts,
 * progress, target and button visibility come in, clicks go out. On creation the presenter is
 * attached first and then given the level's data, and OnViewReady follows when the scene has been
 * entered. The presenter stays attached until the scene is destroyed.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The end of a journey level: a star filled as far as the player came, and after the last level the medal.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class JourneyGameResultScene
    : StarResultScene<IJourneyGameResultContract.IJourneyGameResultPresenter, JourneyGameResultPresenter>, IJourneyGameResultContract.IJourneyGameResultView
{
    public const string Endpoint = "JourneyGameResult";

    public void SetTitle(string title) => _title.Text = title;

    public void SetDescription(string description)
    {
        _description.Text = description;
        // An empty description turns its object off altogether; null is not allowed, as Length is
        // read from it.
        _description.Object.SetActive(description.Length > 0);
    }

    public override void SetProgress(string text, float progress)
    {
        base.SetProgress(text, progress);
        // The light belongs to a full star only: 0.99 leaves it off, 1 turns it on, and a later
        // call with less turns it off again.
        _starLight.SetActive(progress >= 1);
    }

    public void SetContinueButtonVisible(bool visible) => BtnContinue.SetVisible(visible);

    public void SetTryAgainButtonVisible(bool visible) => BtnTryAgain.SetVisible(visible);

    public void SetMainMenuButtonVisible(bool visible) => BtnMainMenu.SetVisible(visible);

    public void SetJourneyTarget(JourneyGameTargetViewModel? target)
    {
        // Null hides both placements and leaves their old contents alone.
        _scorePlacement.SetActive(target is { IsScoreGame: true });
        _crystalsPlacement.SetActive(target is { IsCrystalsGame: true });
        if (target is { IsScoreGame: true })
            _targetScore.Text = target.TargetScore.ToReadableNumber();
        else if (target is not null)
            _targetCrystals.SetTarget(target);
    }

    public void ShowReward()
    {
        _star.SetActive(false);
        _reward.SetActive(true);
    }

    public void OpenJourney() => Navigator.OpenJourney();

    protected override void BindView()
    {
        BtnContinue.OnClickListener = _ => Presenter.OnContinueButtonClick();
        BtnTryAgain.OnClickListener = _ => Presenter.OnTryAgainButtonClick();
        BtnMainMenu.OnClickListener = _ => Presenter.OnMainMenuButtonClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Without readable data the presenter is attached but OnCreateView is left out, so the
        // view keeps the state it was built with.
        if (OpenSceneArgs.Read(Args) is { } data)
            Presenter.OnCreateView(data);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    /// <summary>
    /// The back key does the same as the main menu button, so the presenter has one way out to
    /// handle.
    /// </summary>
    protected override void OnBackButtonPressed() => Presenter.OnMainMenuButtonClick();

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        Presenter.DetachView();
    }

    /// <summary>The level that has ended.</summary>
    public sealed class OpenSceneArgs(JourneyGameResultViewModel? data) : SceneArgs<JourneyGameResultViewModel>(data);
}
