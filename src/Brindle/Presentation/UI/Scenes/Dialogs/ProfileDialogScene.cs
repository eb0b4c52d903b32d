/*
 * Fills the profile dialog with what the presenter loads for one player id. BindView creates the
 * achievements adapter and connects the taps; OnCreateScene attaches the view and then starts
 * loading with the id from the arguments. Achievements arrive in two parts, the items and a
 * content state that picks which of three views is seen. Closing runs through the presenter, and
 * OnExitScene detaches the view.
 */
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Who another player is: league, achievements and statistics.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ProfileDialogScene
    : BrindleScene<IProfileDialogContract.IProfileDialogPresenter, ProfileDialogPresenter>, IProfileDialogContract.IProfileDialogView
{
    public const string Endpoint = "ProfileDialog";

    /// <summary>
    /// Created in BindView, so SetPlayerAchievements must not be called before that.
    /// </summary>
    private PlayerAchievementsAdapter _achievementsAdapter = null!;

    /// <summary>
    /// Sets the items alone; they are seen once SetPlayerAchievementsState is given Available.
    /// </summary>
    public void SetPlayerAchievements(List<AchievementViewModel> achievements) => _achievementsAdapter.SetData(achievements);

    public void SetPlayerAchievementsState(ContentState contentState)
    {
        // Three separate comparisons, so at most one view is visible. Loading shows just the
        // spinner, and a state that matches none of the three, such as None, hides them all.
        _achievementsContainer.SetActive(contentState == ContentState.Available);
        _achievementsLoaderView.SetVisible(contentState == ContentState.Loading);
        _achievementsEmptyView.SetActive(contentState == ContentState.Empty);
    }

    /// <summary>Until anything is known, the first section keeps its place.</summary>
    public void SetGameStatistics(List<GameStatisticsViewModel> gameStatistics)
    {
        GameStatisticsSectionViewBinder.BindAll(_gameStatistics, gameStatistics);
        if (gameStatistics.Count > 0)
            return;

        // With no statistics, section 0 gets the Overall header and the rows that the mapper gives
        // for null. It is also switched on explicitly, since the binder had no data for it.
        _gameStatistics[0].SetHeader(GameStatisticsHeaderMapper.Default.Map(GameStatisticsType.Overall));
        _gameStatistics[0].SetValues(GameStatisticsRowsMapper.Default.Map(null));
        _gameStatistics[0].Object.SetActive(true);
    }

    public void SetPlayerProfile(PlayerProfileViewModel playerProfile)
    {
        // One model feeds every label through its own binder, so how a value is worded is decided
        // there and not in the scene.
        UserNameTextBinder.Default.Bind(_userName, playerProfile);
        RegistrationPlayerProfileViewModelText.Default.Bind(_userRegistrationDate, playerProfile);
        UserLeagueNameBinder.Default.Bind(_userLeagueName, playerProfile);
        UserLeagueTierBinder.Default.Bind(_userLeagueTier, playerProfile);
        UserLeagueBinder.Default.Bind(_leagueIcon, playerProfile);
        _avatar.SetImage(playerProfile.Avatar);
        // The country picture is used twice, as the faint backdrop and as the small flag, and both
        // have to change together.
        _countryLight.SetImage(playerProfile.Country);
        _country.SetImage(playerProfile.Country);
    }

    public void OpenAchievementInfo(AchievementViewModel achievement) => Navigator.OpenAchievementDialog(achievement);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        // The adapter gets the template and the container that Build prepared. Clicks go straight
        // to the presenter with the achievement, and it can come back through OpenAchievementInfo.
        _achievementsAdapter = new(_achievementViewRef, _achievementsContainer.Transform) { OnClickListener = Presenter.OnAchievementClick };
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _dimTouch.OnTouchListener = _ => Presenter.OnBtnCloseClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Follows AttachView, because the results are delivered through this view.
        Presenter.LoadData(OpenSceneArgs.ReadPlayerId(Args));
        Presenter.TrackProfileDialogOpen();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>Whose profile to open; without an id it is the player's own.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        private const string ProfileIdKey = "profile-id";

        public OpenSceneArgs(string playerId) => Set(ProfileIdKey, playerId);

        public static string ReadPlayerId(Bundle args) => args.Get(ProfileIdKey, "");
    }
}
