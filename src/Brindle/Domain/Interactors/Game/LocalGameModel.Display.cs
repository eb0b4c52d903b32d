/*
 * Keeps the display side of the local table: the event sources, the visibility flags, the player's
 * display options and the dialogs that cover the table. Options that alter how tiles are drawn
 * raise the board or hand event instead of one of their own, so the same listeners redraw. Scene
 * and dialog flags all pass through Cover, which raises the banner event, because IsBannerVisible
 * is worked out from them through IsClientReady. The scoring hints and the matching-tiles option
 * also rely on the active game, the hands and the main player's id, which the other half of the
 * class holds.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>What the table shows, what covers it, and who hears of changes.</summary>
public sealed partial class LocalGameModel
{
    private readonly EventsSource _onChatPannelVisibilityChanged = new();
    private readonly EventsSource _onChatOpenBtnVisibilityChanged = new();
    private readonly EventsSource _onBoardDicesChanged = new();
    private readonly EventsSource _onShowingActionHintsChanged = new();
    private readonly EventsSource _onShowingBoneyardCountChanged = new();
    private readonly EventsSource _onShowingRoundNumberChanged = new();
    private readonly EventsSource _onShowingGameNameChanged = new();
    private readonly EventsSource _onBannerVisibilityChanged = new();
    private readonly EventsSource<PlayerHandChangedEventArgs> _onPlayerHandChanged = new();
    private readonly EventsSource<PlayerHandChangedEventArgs> _onResultPlayerHandChanged = new();
    private readonly EventsSource _onBoneyardChanged = new();
    private readonly EventsSource _onBoneyardVisibilityChanged = new();
    private readonly EventsSource _onBoardVisibilityChanged = new();
    private readonly EventsSource _onRoundChanged = new();
    private readonly EventsSource _onGameChanged = new();
    private readonly EventsSource _onRoundResult = new();

    private bool _isGameSceneOpen;
    private bool _isQuitDialogOpen;
    private bool _isSettingsDialogOpen;
    private bool _isRoundResultDialogOpen;
    private bool _isAdBreakDialogOpen;
    /// <summary>
    /// Holds the player's wish alone; IsShowingScoringHints joins it with the active game.
    /// </summary>
    private bool _isScoringHintsEnabled;
    /// <summary>
    /// Holds the wish to show the banner, which survives while a dialog covers the table.
    /// </summary>
    private bool _isBannerWanted;

    public ISource OnChatPannelVisibilityChanged => _onChatPannelVisibilityChanged;

    public ISource OnChatOpenBtnVisibilityChanged => _onChatOpenBtnVisibilityChanged;

    public ISource OnBoardDicesChanged => _onBoardDicesChanged;

    public ISource OnShowingActionHintsChanged => _onShowingActionHintsChanged;

    public ISource OnShowingBoneyardCountChanged => _onShowingBoneyardCountChanged;

    public ISource OnShowingRoundNumberChanged => _onShowingRoundNumberChanged;

    public ISource OnShowingGameNameChanged => _onShowingGameNameChanged;

    public ISource OnBannerVisibilityChanged => _onBannerVisibilityChanged;

    public ISource<PlayerHandChangedEventArgs> OnPlayerHandChanged => _onPlayerHandChanged;

    public ISource<PlayerHandChangedEventArgs> OnResultPlayerHandChanged => _onResultPlayerHandChanged;

    public ISource OnBoneyardChanged => _onBoneyardChanged;

    public ISource OnBoneyardVisibilityChanged => _onBoneyardVisibilityChanged;

    public ISource OnBoardVisibilityChanged => _onBoardVisibilityChanged;

    public ISource OnRoundChanged => _onRoundChanged;

    public ISource OnGameChanged => _onGameChanged;

    public ISource OnRoundResult => _onRoundResult;

    public bool IsChatOpenBtnVisible { get; private set; }

    public bool IsChatPannelVisible { get; private set; }

    public bool IsBoardVisible { get; private set; }

    public bool IsBoneyardVisible { get; private set; }

    /// <summary>
    /// The scene flag must be true and all four dialog flags false. With the scene open and only
    /// the settings dialog showing, this is false; closing that dialog makes it true.
    /// </summary>
    public bool IsClientReady => IsGameSceneOpen && !(IsQuitDialogOpen || IsSettingsDialogOpen || IsRoundResultDialogOpen || IsAdBreakDialogOpen);

    public bool IsBannerVisible => _isBannerWanted && IsClientReady;

    public bool IsShowingMatchingTiles { get; private set; }

    /// <summary>
    /// As this changes with the game too, SetGame raises the board event along with its own.
    /// </summary>
    public bool IsShowingScoringHints => _isScoringHintsEnabled && ActiveGame == GameId.AllFives;

    public bool IsHighlightSpinner { get; private set; }

    public bool IsShowingActionHints { get; private set; }

    public bool IsShowingPins { get; private set; }

    public bool IsShowingBoneyardCount { get; private set; }

    public bool IsShowingRoundNumber { get; private set; }

    public bool IsShowingGameName { get; private set; }

    public bool IsGameSceneOpen
    {
        get => _isGameSceneOpen;
        // The scene flag counts the other way round from the dialogs, since true uncovers the
        // table, but it takes the same path because it also decides the banner.
        set => Cover(ref _isGameSceneOpen, value);
    }

    public bool IsQuitDialogOpen
    {
        get => _isQuitDialogOpen;
        set => Cover(ref _isQuitDialogOpen, value);
    }

    public bool IsSettingsDialogOpen
    {
        get => _isSettingsDialogOpen;
        set => Cover(ref _isSettingsDialogOpen, value);
    }

    public bool IsRoundResultDialogOpen
    {
        get => _isRoundResultDialogOpen;
        set => Cover(ref _isRoundResultDialogOpen, value);
    }

    public bool IsAdBreakDialogOpen
    {
        get => _isAdBreakDialogOpen;
        set => Cover(ref _isAdBreakDialogOpen, value);
    }

    /// <summary>Nothing is written along: <see cref="GetLog"/> tells how things stand when it is asked.</summary>
    public void SetLoggingEnabled(bool enabled)
    {
    }

    /// <summary>
    /// Built afresh from the current flags at each call, so it holds one message and no history.
    /// </summary>
    public List<LogMessage> GetLog() =>
    [
        new(nameof(LocalGameModel), string.Join(
            '\n',
            "Local game details:",
            $"clientReady: {IsClientReady}",
            $"gameSceneOpen: {IsGameSceneOpen}",
            $"roundResultDialogOpen: {IsRoundResultDialogOpen}",
            $"adBreakDialogOpen: {IsAdBreakDialogOpen}",
            $"quitDialogOpen: {IsQuitDialogOpen}",
            $"settingsDialogOpen: {IsSettingsDialogOpen}")),
    ];

    public void SetBoneyardVisible(bool visible)
    {
        // An unchanged value ends here, so listeners are not told twice of the same state.
        if (IsBoneyardVisible == visible)
            return;

        IsBoneyardVisible = visible;
        _onBoneyardVisibilityChanged.Accept();
    }

    public void SetBoardVisible(bool visible)
    {
        if (IsBoardVisible == visible)
            return;

        IsBoardVisible = visible;
        _onBoardVisibilityChanged.Accept();
    }

    public void SetChatOpenBtnVisible(bool visible)
    {
        // Has no check for an unchanged value: each call raises the event, so a caller can use it
        // to make listeners read again.
        IsChatOpenBtnVisible = visible;
        _onChatOpenBtnVisibilityChanged.Accept();
    }

    public void SetChatPannelVisible(bool visible)
    {
        IsChatPannelVisible = visible;
        _onChatPannelVisibilityChanged.Accept();
    }

    public void SetShowingMatchingTiles(bool enabled)
    {
        if (IsShowingMatchingTiles == enabled)
            return;

        IsShowingMatchingTiles = enabled;
        // The marks concern the main player's tiles, so his hand is announced again. Before he has
        // a hand there is nothing to redraw, and the stored option is read when the hand arrives.
        if (_playersHand.ContainsKey(MainPlayerId))
            EmitHandChanged(MainPlayerId);
    }

    public void SetShowingScoringHints(bool enabled)
    {
        if (_isScoringHintsEnabled == enabled)
            return;

        _isScoringHintsEnabled = enabled;
        // Raised whenever the option changes, also in games where the visible result stays false.
        _onBoardDicesChanged.Accept();
    }

    public void SetHighlightSpinner(bool enabled)
    {
        if (IsHighlightSpinner == enabled)
            return;

        IsHighlightSpinner = enabled;
        _onBoardDicesChanged.Accept();
    }

    public void SetShowingPins(bool enabled)
    {
        if (IsShowingPins == enabled)
            return;

        IsShowingPins = enabled;
        _onBoardDicesChanged.Accept();
    }

    public void SetShowingActionHints(bool enabled)
    {
        // Announced on each call, unlike the board options above, which stay silent when nothing
        // changes.
        IsShowingActionHints = enabled;
        _onShowingActionHintsChanged.Accept();
    }

    public void SetShowingBoneyardCount(bool enabled)
    {
        IsShowingBoneyardCount = enabled;
        _onShowingBoneyardCountChanged.Accept();
    }

    public void SetShowingRoundNumber(bool enabled)
    {
        IsShowingRoundNumber = enabled;
        _onShowingRoundNumberChanged.Accept();
    }

    public void SetShowingGameName(bool enabled)
    {
        IsShowingGameName = enabled;
        _onShowingGameNameChanged.Accept();
    }

    public void SetBannerVisible(bool visible)
    {
        // The visible value is taken before and after, because the wish alone does not decide it.
        // Asking for the banner while the quit dialog is open stores true but raises nothing, as
        // visibility is false both times; closing the dialog then raises the event through Cover.
        var wasVisible = IsBannerVisible;
        _isBannerWanted = visible;
        if (IsBannerVisible != wasVisible)
            _onBannerVisibilityChanged.Accept();
    }

    /// <summary>
    /// Writes the flag by reference, so one method serves all five properties. The event follows
    /// each assignment, even where the banner's visibility stays the same, so a listener must read
    /// IsBannerVisible and not take the event as a toggle. The flag is written first so that the
    /// listener reads the new state.
    /// </summary>
    private void Cover(ref bool flag, bool value)
    {
        flag = value;
        _onBannerVisibilityChanged.Accept();
    }
}
