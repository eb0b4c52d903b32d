/*
 * Carries the state of the local game model to the view. MirrorTable subscribes to the model's
 * events, and their handlers read the current state, map it to view models where needed and pass
 * it on. FollowSettings works the other way in: it feeds the player's settings into the local
 * model, whose own events then bring the visible switches to the view. The two keep their
 * subscriptions in separate collections, one for the game's events and one for the view.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Mappers.Generic;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows the table as the local model has it.</summary>
public sealed partial class GamePresenter
{
    private const string BannerPlacement = "Banner_Game";

    /// <summary>
    /// The handlers look up _view at each event, so a change that happens while no view is attached
    /// is not shown or kept for later. Most events carry no value; the handler reads it from Local,
    /// which must already hold the new state.
    /// </summary>
    private void MirrorTable() => _localGameEventsSubscriptions.Add(
        Local.OnBoardDicesChanged.Subscribe(() => _view?.SetBoardDices(BoardDiceViewModelMapper.Default.Map(Local))),
        Local.OnPlayerHandChanged.Subscribe(args => ShowHand(args.PlayerId, args.IsMainPlayerHand)),
        Local.OnResultPlayerHandChanged.Subscribe(args => ShowResultHand(args.PlayerId, args.IsMainPlayerHand)),
        Local.OnBoneyardChanged.Subscribe(ShowBoneyard),
        Local.OnBoneyardVisibilityChanged.Subscribe(() => _view?.SetBoneyardVisible(Local.IsBoneyardVisible)),
        Local.OnBoardVisibilityChanged.Subscribe(() => _view?.SetBoardVisible(Local.IsBoardVisible)),
        Local.OnRoundChanged.Subscribe(() => _view?.SetRound(Local.ActiveRound)),
        Local.OnRoundResult.Subscribe(ShowRoundResult),
        Local.OnGameChanged.Subscribe(ShowGame),
        Local.OnShowingActionHintsChanged.Subscribe(() => _view?.SetActionHintsEnabled(Local.IsShowingActionHints)),
        Local.OnShowingRoundNumberChanged.Subscribe(() => _view?.SetRoundNumberVisible(Local.IsShowingRoundNumber)),
        Local.OnShowingBoneyardCountChanged.Subscribe(ShowBoneyardCounter),
        Local.OnShowingGameNameChanged.Subscribe(() => _view?.SetGameNameVisible(Local.IsShowingGameName)),
        Local.OnChatOpenBtnVisibilityChanged.Subscribe(() => _view?.SetChatOpenBtnVisible(Local.IsChatOpenBtnVisible)),
        Local.OnChatPannelVisibilityChanged.Subscribe(ShowChatPanel),
        Local.OnBannerVisibilityChanged.Subscribe(ShowBanner));

    /// <summary>The sources bring their values at once, so the switches are set before the first tile lies.</summary>
    private void FollowSettings()
    {
        var settings = _model.Settigns;
        // Settings go to Local and not to the view. The round number, for example, goes to
        // SetShowingRoundNumber and reaches the view through OnShowingRoundNumberChanged, so
        // MirrorTable's subscriptions are needed for it to be seen. Logging differs: its handler
        // also switches the remote log and the send button.
        _viewSubscriptions.Add(
            settings.IsGameLoggingEnabled().Subscribe(OnGameLoggingChanged),
            settings.IsHighlightSpinnerEnabled().Subscribe(Local.SetHighlightSpinner),
            settings.IsShowActionHintsEnabled().Subscribe(Local.SetShowingActionHints),
            settings.IsShowBoneyardCountEnabled().Subscribe(Local.SetShowingBoneyardCount),
            settings.IsShowGameNameEnabled().Subscribe(Local.SetShowingGameName),
            settings.IsShowRoundNumberEnabled().Subscribe(Local.SetShowingRoundNumber),
            settings.IsShowMatchingTilesEnabled().Subscribe(Local.SetShowingMatchingTiles),
            settings.IsShowPinsEnabled().Subscribe(Local.SetShowingPins),
            settings.IsShowScoringHintsEnabled().Subscribe(Local.SetShowingScoringHints));
    }

    private void ShowHand(string playerId, bool isMain)
    {
        // The model is mapped by player id, and isMain merely picks the side of the table. The
        // flag resultHand: false asks for the hand in play; ShowResultHand asks for the other one.
        var hand = PlayerHandViewModelMapper.Default.Map(Local, playerId, resultHand: false);
        if (isMain)
            _view?.SetMainPlayerHand(hand);
        else
            _view?.SetOpponentPlayerHand(hand);
    }

    private void ShowResultHand(string playerId, bool isMain)
    {
        var hand = PlayerHandViewModelMapper.Default.Map(Local, playerId, resultHand: true);
        if (isMain)
            _view?.SetMainPlayerResultHand(hand);
        else
            _view?.SetOpponentPlayerResultHand(hand);
    }

    private void ShowBoneyard()
    {
        // Tiles and count are sent together, so the number shown belongs to the tiles shown. This
        // happens even while the counter is hidden, so it is right when it appears.
        _view?.SetBoneyard(BoneyardViewModelMapper.Default.Map(Local));
        _view?.SetBoneyardDicesCount(Local.BoneyardDicesCount);
    }

    private void ShowGame()
    {
        _view?.SetGameName(BrindleGameNameMapper.Default.Map(Local.ActiveGame));
        // Whether the counter is visible depends on the game as well as on the setting, so a new
        // game must check it again. With the setting on, a change to Block hides it, and a change
        // from Block to another game shows it.
        ShowBoneyardCounter();
    }

    /// <summary>It counts the tiles that are left to draw, and in a game of Block nobody draws.</summary>
    private void ShowBoneyardCounter() => _view?.SetBoneyardCounterVisible(Local.IsShowingBoneyardCount && Local.ActiveGame != GameId.Block);

    private void ShowBanner()
    {
        // The model decides whether a banner is due; the placement is needed for showing it, not
        // for hiding it.
        if (Local.IsBannerVisible)
            _view?.ShowBanner(BannerPlacement);
        else
            _view?.HideBanner();
    }
}
