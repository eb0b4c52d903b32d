/*
 * Shows one player of the running game, either this device's own or the opponent, with mute state
 * and overall statistics. AttachView must come before Initialize, which chooses the player to
 * follow and passes his profile and mute state to the view. From then on OnPlayerChanged drives
 * the card: it stores the player, refreshes the mute state and, for somebody new, loads statistics
 * first locally and then remotely. Since loading is asynchronous, the stored player also decides
 * whether an answer still belongs on the card.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IPlayerCardDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Tells who sits at the table and how well he plays, and lets the player stop listening to the other one.</summary>
public sealed class PlayerCardDialogPresenter(IGamePlayersModel gamePlayersModel, IGameStatisticsModel gameStatisticsModel) : IPlayerCardDialogPresenter
{
    private readonly BehaviorProperty<bool> _btnMuteVisible = new(false);
    private readonly BehaviorProperty<bool> _playerMuted = new(false);
    private readonly BehaviorProperty<BrindlePlayer> _player = new(BrindlePlayer.None);
    private readonly BehaviorProperty<List<KeyValuePair<string, string>>> _gameStatistics = new([]);
    private readonly IProfileCardOpenHandlerFunction _profileCardOpenHandlerFunction = ProfileCardOpenHandlerFunction.Default;
    private readonly CompositeDisposable _disposables = [];
    /// <summary>
    /// Kept apart from the view's subscriptions because Initialize clears and refills it, and those
    /// made in AttachView must survive that.
    /// </summary>
    private readonly CompositeDisposable _playerSubscription = [];
    private IPlayerCardDialogView? _view;

    public PlayerCardDialogPresenter() : this(new GamePlayersModel(), new GameStatisticsModel())
    {
    }

    public void AttachView(IPlayerCardDialogView view)
    {
        _disposables.Clear();
        _view = view;
        _disposables.Add(
            _btnMuteVisible.Subscribe(visible => _view?.SetMuteBtnVisible(visible)),
            _gameStatistics.Subscribe(statistics => _view?.SetGameStatistics(statistics)));
    }

    /// <summary>
    /// Disposes the game players model and both composites, where AttachView and Initialize merely
    /// clear, so this is the end of the presenter's work and not a pause.
    /// </summary>
    public void DetachView()
    {
        gamePlayersModel.Dispose();
        _playerSubscription.Dispose();
        _disposables.Dispose();
        _view = null;
    }

    public void TrackProfileCardOpen() => _profileCardOpenHandlerFunction.Execute();

    public void Initialize(bool me)
    {
        _btnMuteVisible.Set(!me);
        gamePlayersModel.Initialize();
        _playerSubscription.Clear();
        // The player source comes last, so the view is already listening to the profile and the
        // mute state when the first player arrives.
        _playerSubscription.Add(
            _playerMuted.Subscribe(muted => _view?.SetMuted(muted)),
            _player.Map(BrindlePlayerViewModelMapper.Default.Map).Subscribe(player => _view?.SetPlayerProfile(player)),
            gamePlayersModel.MutedPlayers().Subscribe(_ => RefreshMuted()),
            (me ? gamePlayersModel.MainPlayer() : gamePlayersModel.OpponentPlayer()).Subscribe(OnPlayerChanged));
    }

    public void OnBtnCloseClick() => _view?.Close();

    public void OnBtnMuteClick() => gamePlayersModel.ToggleMute(_player.Get().Id);

    /// <summary>
    /// Called both when the list of muted players changes and when the player does, since the
    /// answer depends on the two together.
    /// </summary>
    private void RefreshMuted() => _playerMuted.Set(gamePlayersModel.IsPlayerMuted(_player.Get().Id));

    private async void OnPlayerChanged(BrindlePlayer player)
    {
        // Must be worked out before the next line stores the new player; afterwards the comparison
        // would hold for anybody. If the same player arrives again with, say, a new name, the
        // profile is updated but the statistics are neither reset nor loaded again.
        var isSame = !_player.Get().IsNone && IsShown(player);
        _player.Set(player);
        RefreshMuted();
        if (player.IsNone || isSame)
            return;

        var hasStatistics = HasStatistics(player);
        // Replaces the rows of the previous player before the first await, so his figures do not
        // stand under the new name while loading. A player without statistics gets an empty list.
        _gameStatistics.Set(hasStatistics ? GameStatisticsRowsMapper.Default.Map(null) : []);
        if (!hasStatistics)
            return;

        await LoadStatistics(LoadingMode.Local, player);
        await LoadStatistics(LoadingMode.Remote, player);
    }

    /// <summary>
    /// A failure is logged and ends only this pass, so a failed local read does not prevent the
    /// remote one. Without an Overall entry the rows stay as they were.
    /// </summary>
    private async Task LoadStatistics(LoadingMode loadingMode, BrindlePlayer player)
    {
        try
        {
            var statistics = await gameStatisticsModel.GetGameStatistics(loadingMode, player.FirebasePlayerId);
            // Checked after the await, because another player may have taken the seat meanwhile;
            // his card must not get these figures.
            if (IsShown(player) && statistics.Find(static item => item.StatisticsType == GameStatisticsType.Overall) is { } overall)
                _gameStatistics.Set(GameStatisticsRowsMapper.Default.Map(GameStatisticsViewModelMapper.Default.Map(overall)));
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    /// <summary>
    /// Compares both ids, so a change in either one counts as another player.
    /// </summary>
    private bool IsShown(BrindlePlayer player) => (_player.Get().Id, _player.Get().FirebasePlayerId) == (player.Id, player.FirebasePlayerId);

    /// <summary>Nobody counts the games of bots. And without an id the statistics would be those of this device's player.</summary>
    private static bool HasStatistics(BrindlePlayer player) => player.IsMe || (!player.IsBot && player.FirebasePlayerId.Length > 0);
}
