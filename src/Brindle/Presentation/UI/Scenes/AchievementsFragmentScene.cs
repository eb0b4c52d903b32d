/*
 * Joins the achievements page to its presenter, which hands in the list and the content state,
 * while clicks on items and header buttons go back to it. What the presenter wants opened goes
 * through the navigator. OnCreateScene attaches the view before it asks for data, and OnExitScene
 * detaches it.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's shelf of all that the player has earned.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AchievementsFragmentScene
    : BrindleFragmentScene<IAchievementsContract.IAchievementsPresenter, AchievementsPresenter>, IAchievementsContract.IAchievementsView
{
    public const string Endpoint = "AchievementsFragment";

    private PlayerAchievementsAdapter _adapter = null!;

    public void SetAchievements(List<AchievementViewModel> achievements) => _adapter.SetData(achievements);

    public void SetContentState(ContentState contentState)
    {
        // Each area is compared with its own state, so one at most is active, and a state other
        // than these three hides them all.
        _contentView.SetActive(contentState == ContentState.Available);
        _loaderView.SetActive(contentState == ContentState.Loading);
        _emptyView.SetActive(contentState == ContentState.Empty);
    }

    public void OpenAchievementInfo(AchievementViewModel achievement) => Navigator.OpenAchievementDialog(achievement);

    public void OpenInfo(string info) => Navigator.OpenInfoDialg(info);

    void IAchievementsContract.IAchievementsView.GoBack() => Navigator.GoBackOrDefault();

    protected override void BindView()
    {
        // Template and container come from the layout, so that has to be built first, and
        // SetAchievements works only once this adapter exists.
        _adapter = new(_achievementItemViewRef, _achievementsContainer) { OnClickListener = Presenter.OnAhievementClick };
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.LoadData();
        Presenter.TrackAchievementsFragmentOpen();
    }

    /// <summary>
    /// A change of language loads the data again instead of touching the items already shown.
    /// </summary>
    protected override void OnLocalizationChanged() => Presenter.LoadData();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
