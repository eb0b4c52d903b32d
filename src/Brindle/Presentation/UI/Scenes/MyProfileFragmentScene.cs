/*
 * Connects the profile page's controls with its presenter and shows what the presenter delivers.
 * OnCreateScene attaches the view, asks for the data and reports the opening; the data come back
 * through the Set methods, which leave the drawing to binders. Clicks go to the presenter, which
 * can send the player on through the Open methods and GoBack. The league card also starts a new
 * load by itself when its competition has ended.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's page about the player himself, with the ways to all that he has achieved.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MyProfileFragmentScene
    : BrindleFragmentScene<IMyProfileFragmentContract.IMyProfileFragmentPresenter, MyProfileFragmentPresenter>, IMyProfileFragmentContract.IMyProfileFragmentView
{
    public const string Endpoint = "MyProfileFragment";

    public void SetGameStatistics(List<GameStatisticsViewModel> gameStatistics)
    {
        // If no item is the overview, Find returns the default value and the binder receives that.
        // The whole list, overview included, still goes to the sections below.
        var overview = gameStatistics.Find(static item => item.Variant == StatisticsVariant.Overview);
        StatisticsOverviewViewBinder.Default.Bind(_playerProfileCard.StatisticsOverview, overview);
        GameStatisticsSectionViewBinder.BindAll(_gameStatistics, gameStatistics);
    }

    public void SetPlayerProfile(PlayerProfileViewModel playerProfile) => ProfileCardViewBinder.Default.Bind(_playerProfileCard, playerProfile);

    /// <summary>
    /// Takes the card out of the loading state that BindView put it in.
    /// </summary>
    public void SetPlayerLeague(PlayerLeagueViewModel playerLeague) => LeagueCardViewBinder.Default.Bind(_leagueCard, playerLeague, loading: false);

    public void OpenProfileEditor() => Navigator.OpenProfileEditor();

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    public void OpenMainMenuPage(MainMenuPage mainMenuPage) => Navigator.OpenMainMenu(mainMenuPage, withStartNewGameOption: false);

    /// <summary>
    /// Implemented explicitly, so it can be called through the view interface but not on the scene
    /// itself.
    /// </summary>
    void IMyProfileFragmentContract.IMyProfileFragmentView.GoBack() => Navigator.GoBackOrDefault();

    protected override void BindView()
    {
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _achievementsCard.OnClickListener = _ => Presenter.OnBtnAchievementsClick();
        _leaderboardCard.OnClickListener = _ => Presenter.OnBtnLeaderboardClick();
        _appearanceCard.OnClickListener = _ => Presenter.OnBtnAppearanceClick();
        _playerProfileCard.OnClickListener = _ => Presenter.OnPlayerCardClick();
        // The ended league stays on view for ten seconds before LoadData fetches what follows it.
        _leagueCard.OnEnded = () => PostDelay(Presenter.LoadData, RankingParts.SecondsToSeeTheEnd);
        _leagueCard.OnClickListener = _ => Presenter.OnLeagueCardClick();
        // With no league known yet, the card starts out as loading.
        LeagueCardViewBinder.Default.Bind(_leagueCard, null, loading: true);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // Comes before LoadData, so that the presenter has a view to deliver to.
        Presenter.AttachView(this);
        Presenter.LoadData();
        Presenter.TrackMyProfileFragmentOpen();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
