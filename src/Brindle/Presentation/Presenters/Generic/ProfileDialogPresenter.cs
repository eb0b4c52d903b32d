/*
 * Shows the profile, statistics and achievements of the player whose id is given to LoadData. That
 * call starts three loads side by side, so a slow one does not hold up the others. Profile and
 * statistics are mapped into data sources here, while AchievementsLoader keeps the achievements
 * and their content state itself. AttachView subscribes the view to these four sources, and
 * DetachView ends that without touching what they hold.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IProfileDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Tells who a player is, how he plays and what he has earned.</summary>
public sealed class ProfileDialogPresenter(IGameStatisticsModel gameStatisticsModel, IAchievementsModel achievementsModel, IPlayersModel playersModel)
    : IProfileDialogPresenter
{
    private readonly AchievementsLoader _achievements = new(achievementsModel);
    private readonly DataSource<List<GameStatisticsViewModel>> _gameStatistics = new();
    private readonly DataSource<PlayerProfileViewModel> _playerProfile = new();
    private readonly IProfileDialogOpenHandlerFunction _profileDialogOpenHandlerFunction = ProfileDialogOpenHandlerFunction.Default;
    private readonly CompositeDisposable _disposables = [];
    private IProfileDialogView? _view;

    public ProfileDialogPresenter() : this(new GameStatisticsModel(), new AchievementsModel(), new PlayersModel())
    {
    }

    public void AttachView(IProfileDialogView view)
    {
        _view = view;
        // Without this, attaching a second view would leave the first one subscribed too.
        _disposables.Clear();
        _disposables.Add(
            _playerProfile.Subscribe(view.SetPlayerProfile),
            _gameStatistics.Subscribe(view.SetGameStatistics),
            _achievements.Achievements.Subscribe(view.SetPlayerAchievements),
            _achievements.ContentState.Subscribe(view.SetPlayerAchievementsState));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void TrackProfileDialogOpen() => _profileDialogOpenHandlerFunction.Execute();

    /// <summary>
    /// Returns before anything is certain to be loaded; results reach the view only through the
    /// sources. The id is captured separately by the loads, so they keep asking for the player of
    /// this call.
    /// </summary>
    public void LoadData(string playerId)
    {
        CacheThenCloud.Load(mode => LoadProfile(mode, playerId)).Forget();
        CacheThenCloud.Load(mode => LoadStatistics(mode, playerId)).Forget();
        _achievements.Load(playerId).Forget();
    }

    public void OnBtnCloseClick() => _view?.Close();

    public void OnAchievementClick(AchievementViewModel achievement) => _view?.OpenAchievementInfo(achievement);

    /// <summary>
    /// When a pass finds no profile, it is logged and nothing is accepted, so a profile found by an
    /// earlier pass stays visible.
    /// </summary>
    private async Task LoadProfile(LoadingMode loadingMode, string playerId)
    {
        if (await playersModel.GetPlayerProfile(loadingMode, playerId) is { } profile)
            _playerProfile.Accept(PlayerProfileViewModelMapper.Default.Map(profile));
        else
            Log.Warning($"no profile of player {playerId}");
    }

    /// <summary>
    /// Each pass that succeeds replaces the whole list; nothing is merged with the rows of the pass
    /// before.
    /// </summary>
    private async Task LoadStatistics(LoadingMode loadingMode, string playerId) =>
        _gameStatistics.Accept(GameStatisticsViewModelMapper.Default.MapKnown(await gameStatisticsModel.GetGameStatistics(loadingMode, playerId)));
}
