/*
 * Gives callers one shared picture of the table: tiles, hands, the player's picks, dialogs and
 * display options are read through properties and changed through setters. A setter raises the
 * matching source, and the listener then reads the property again, since only the two hand sources
 * carry arguments. The player ids should be set before the hands, because the main hand, the
 * opponent's hand and the main-player mark in hand events are found by id. Client readiness and
 * banner visibility cannot be set directly; they follow from the scene and dialog flags.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>The table as this device's player sees it, and what he has picked up. It knows no rules.</summary>
public interface ILocalGameModel
{
    bool IsChatOpenBtnVisible { get; }

    bool IsChatPannelVisible { get; }

    IReadOnlyList<BoardDice> BoardDices { get; }

    IReadOnlyList<Dice> BoneyardDices { get; }

    bool IsBoardVisible { get; }

    bool IsBoneyardVisible { get; }

    bool IsBoneyardAvailable { get; }

    /// <summary>
    /// Counts entries that hold a real tile, so it can be lower than the length of BoneyardDices:
    /// 14 entries with 3 empty ones give 11.
    /// </summary>
    int BoneyardDicesCount { get; }

    IReadOnlyDictionary<string, PlayerHand> PlayersHand { get; }

    IReadOnlyDictionary<string, PlayerHand> PlayersResultHand { get; }

    BoardDice PlayerBoardConnectionDice { get; }

    PlayerDice PlayerActiveHandDice { get; }

    Dice PlayerActiveBoneyardDice { get; }

    bool IsPlayerBoneyardConfirmed { get; }

    /// <summary>The table is open and nothing covers it.</summary>
    bool IsClientReady { get; }

    /// <summary>
    /// Needs both halves: a settled place on the board and the player's own confirmation. Either
    /// one alone leaves it false.
    /// </summary>
    bool IsPlayerActiveDiceConfirmed { get; }

    string MainPlayerId { get; }

    string OpponentPlayerId { get; }

    /// <summary>
    /// True only while the banner is wanted and the client is ready, so an open dialog hides it
    /// without changing the wish.
    /// </summary>
    bool IsBannerVisible { get; }

    PlayerHand MainPlayerHand { get; }

    IReadOnlyDictionary<Dice, int> PlayerActiveDiceConnections { get; }

    PlayerHand OpponentPlayerHand { get; }

    int ActiveRound { get; }

    GameId ActiveGame { get; }

    GameState GameState { get; }

    ISource OnChatPannelVisibilityChanged { get; }

    ISource OnChatOpenBtnVisibilityChanged { get; }

    ISource OnBoardDicesChanged { get; }

    ISource OnShowingActionHintsChanged { get; }

    ISource OnShowingBoneyardCountChanged { get; }

    ISource OnShowingRoundNumberChanged { get; }

    ISource OnShowingGameNameChanged { get; }

    ISource OnBannerVisibilityChanged { get; }

    ISource<PlayerHandChangedEventArgs> OnPlayerHandChanged { get; }

    ISource<PlayerHandChangedEventArgs> OnResultPlayerHandChanged { get; }

    ISource OnBoneyardChanged { get; }

    ISource OnBoneyardVisibilityChanged { get; }

    ISource OnBoardVisibilityChanged { get; }

    ISource OnRoundChanged { get; }

    ISource OnGameChanged { get; }

    ISource OnRoundResult { get; }

    bool IsShowingMatchingTiles { get; }

    /// <summary>
    /// Depends on the active game as well as on the setting: it stays false outside AllFives even
    /// when the option is on.
    /// </summary>
    bool IsShowingScoringHints { get; }

    bool IsHighlightSpinner { get; }

    bool IsShowingActionHints { get; }

    bool IsShowingPins { get; }

    bool IsShowingBoneyardCount { get; }

    bool IsShowingRoundNumber { get; }

    bool IsShowingGameName { get; }

    bool IsLobbyGame { get; }

    bool IsGameSceneOpen { get; set; }

    bool IsQuitDialogOpen { get; set; }

    bool IsSettingsDialogOpen { get; set; }

    bool IsRoundResultDialogOpen { get; set; }

    bool IsAdBreakDialogOpen { get; set; }

    void SetLoggingEnabled(bool enabled);

    List<LogMessage> GetLog();

    /// <summary>
    /// Raises no event, so hands that were announced earlier are not announced again under the new
    /// ids.
    /// </summary>
    void SetPlayersId(string mainPlayerId, string opponentPlayerId);

    void SetPlayerActiveDiceConfirmation(bool confirm);

    void SetPlayerBoardConnectionDice(BoardDice dice);

    void SetPlayerActiveHandDice(PlayerDice dice);

    void ClearPlayerHandSelection();

    void ClearPlayerBoneyardSelection();

    /// <summary>
    /// Empties the hands but keeps their owners as keys, and announces each one.
    /// </summary>
    void ClearPlayersHand();

    void ClearResultPlayersHand();

    void SetPlayersHand(IReadOnlyList<PlayerHand> hands);

    void SetResultPlayersHand(IReadOnlyList<PlayerHand> hands);

    void SetPlayerHand(string playerId, PlayerHand hand);

    void SetResultPlayerHand(string playerId, PlayerHand hand);

    void ClearBoardDices();

    void SetBoardDices(IReadOnlyList<BoardDice> dices);

    void SetBoneyardDices(IReadOnlyList<Dice> dices, bool boneyardAvailable);

    void SetBoneyardVisible(bool visible);

    void SetBoardVisible(bool visible);

    void SetGame(GameId game);

    void SetRound(int round);

    /// <summary>
    /// Sole way to change GameState here; the round result source is raised on each call, even for
    /// the same state.
    /// </summary>
    void SetRoundResult(GameState state);

    void SetPlayerActiveBoneyardDice(Dice dice);

    void SetPlayerBoneyardDiceConfirmed(bool confirmed);

    void SetChatOpenBtnVisible(bool visible);

    void SetChatPannelVisible(bool visible);

    void SetShowingMatchingTiles(bool enabled);

    void SetShowingScoringHints(bool enabled);

    void SetHighlightSpinner(bool enabled);

    void SetShowingPins(bool enabled);

    void SetShowingActionHints(bool enabled);

    void SetShowingBoneyardCount(bool enabled);

    void SetShowingRoundNumber(bool enabled);

    void SetShowingGameName(bool enabled);

    void SetBannerVisible(bool visible);

    void SetLobbyGame(bool lobbyGame);
}
