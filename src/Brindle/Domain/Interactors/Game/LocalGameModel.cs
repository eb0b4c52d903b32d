/*
 * Stores the tiles, hands and round of the local table and tracks how the player picks a move. A
 * pick starts with SetPlayerActiveHandDice, may need SetPlayerBoardConnectionDice to choose among
 * several places, and counts as confirmed once both private flags are true. Board and hand
 * listeners are told together, as a pick changes both. Setters that take whole lists copy them
 * into lists owned here, and the read-only properties expose those same lists, so readers see
 * later changes.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="ILocalGameModel"/>
public sealed partial class LocalGameModel : ILocalGameModel
{
    private readonly Dictionary<string, PlayerHand> _playersHand = [];
    private readonly Dictionary<string, PlayerHand> _playersResultHand = [];
    private readonly Dictionary<Dice, int> _activeDiceConnections = [];
    private readonly List<BoardDice> _boardDices = [];
    private readonly List<Dice> _boneyardDices = [];

    /// <summary>
    /// True once it is clear where the picked tile goes, either by itself or through the player's
    /// choice.
    /// </summary>
    private bool _isBoardConnectionConfirmed;
    private bool _isConfirmedByPlayer;

    public IReadOnlyList<BoardDice> BoardDices => _boardDices;

    public IReadOnlyList<Dice> BoneyardDices => _boneyardDices;

    public bool IsBoneyardAvailable { get; private set; }

    /// <summary>
    /// The list may contain empty tiles, which hold a position but are not counted.
    /// </summary>
    public int BoneyardDicesCount => _boneyardDices.Count(static dice => !dice.IsNone);

    public IReadOnlyDictionary<string, PlayerHand> PlayersHand => _playersHand;

    public IReadOnlyDictionary<string, PlayerHand> PlayersResultHand => _playersResultHand;

    public BoardDice PlayerBoardConnectionDice { get; private set; } = BoardDice.None;

    public PlayerDice PlayerActiveHandDice { get; private set; } = PlayerDice.None;

    public Dice PlayerActiveBoneyardDice { get; private set; } = Dice.None;

    public bool IsPlayerBoneyardConfirmed { get; private set; }

    public bool IsPlayerActiveDiceConfirmed => _isBoardConnectionConfirmed && _isConfirmedByPlayer;

    public IReadOnlyDictionary<Dice, int> PlayerActiveDiceConnections => _activeDiceConnections;

    public string MainPlayerId { get; private set; } = "";

    public string OpponentPlayerId { get; private set; } = "";

    /// <summary>
    /// Falls back to the empty hand when the id is not known yet, so readers need no null check.
    /// </summary>
    public PlayerHand MainPlayerHand => _playersHand.GetValueOrDefault(MainPlayerId) ?? PlayerHand.None;

    public PlayerHand OpponentPlayerHand => _playersHand.GetValueOrDefault(OpponentPlayerId) ?? PlayerHand.None;

    public int ActiveRound { get; private set; }

    public GameId ActiveGame { get; private set; }

    public GameState GameState { get; private set; } = GameState.Empty;

    public bool IsLobbyGame { get; private set; }

    public void SetPlayersId(string mainPlayerId, string opponentPlayerId) => (MainPlayerId, OpponentPlayerId) = (mainPlayerId, opponentPlayerId);

    public void SetLobbyGame(bool lobbyGame) => IsLobbyGame = lobbyGame;

    public void SetPlayerActiveHandDice(PlayerDice dice)
    {
        // Compares by reference: picking the same object again keeps the target already chosen,
        // while an equal tile in a new object starts the pick anew.
        if (ReferenceEquals(dice, PlayerActiveHandDice))
            return;

        PlayerActiveHandDice = dice;
        // The old target and connections belong to the previous tile and must go before the new
        // ones are filled in.
        PlayerBoardConnectionDice = BoardDice.None;
        _activeDiceConnections.Clear();
        foreach (var (target, score) in dice.ConnectionsDictionary)
            _activeDiceConnections[target] = score;

        _isConfirmedByPlayer = true;
        // With one place to go to there is nothing to ask.
        _isBoardConnectionConfirmed = dice.CanBePlaced && dice.Connections.Count < 2;
        // Looks up the board's own tile that equals the target. A tile with one connection gets
        // its target here; a placeable tile with none is settled without a target; with two, the
        // target stays empty until the player chooses.
        if (_isBoardConnectionConfirmed && dice.FirstConnection is { } connection)
            PlayerBoardConnectionDice = _boardDices.Find(connection.Target.Equals) ?? BoardDice.None;

        EmitSelectionChanged();
    }

    public void SetPlayerBoardConnectionDice(BoardDice dice)
    {
        if (PlayerActiveHandDice.IsNone)
        {
            Log.Warning("first of all player must pick a dice!");
            return;
        }

        // Only a tile that the picked one can join counts as a target; any other tile takes the
        // choice back.
        var isTarget = PlayerActiveHandDice.Connections.Exists(connection => connection.Target.Equals(dice));
        // When there is no target yet, the present empty object is kept so that the reference
        // check below sees no change. With targets A and B, choosing A gives A and true; then
        // choosing C gives none and false; choosing C again changes nothing and stays silent.
        var target = isTarget ? dice : PlayerBoardConnectionDice.IsNone ? PlayerBoardConnectionDice : BoardDice.None;
        if (ReferenceEquals(target, PlayerBoardConnectionDice) && isTarget == _isBoardConnectionConfirmed)
            return;

        (PlayerBoardConnectionDice, _isBoardConnectionConfirmed) = (target, isTarget);
        EmitSelectionChanged();
    }

    public void SetPlayerActiveDiceConfirmation(bool confirm)
    {
        if (_isConfirmedByPlayer == confirm)
            return;

        _isConfirmedByPlayer = confirm;
        EmitSelectionChanged();
    }

    public void ClearPlayerHandSelection()
    {
        // Resets all parts of the pick together and announces it without checking whether anything
        // was picked.
        _activeDiceConnections.Clear();
        PlayerBoardConnectionDice = BoardDice.None;
        PlayerActiveHandDice = PlayerDice.None;
        (_isBoardConnectionConfirmed, _isConfirmedByPlayer) = (false, false);
        EmitHandChanged(MainPlayerId);
        _onBoardDicesChanged.Accept();
    }

    public void SetPlayerActiveBoneyardDice(Dice dice)
    {
        if (ReferenceEquals(dice, PlayerActiveBoneyardDice))
            return;

        PlayerActiveBoneyardDice = dice;
        _onBoneyardChanged.Accept();
    }

    public void SetPlayerBoneyardDiceConfirmed(bool confirmed)
    {
        if (IsPlayerBoneyardConfirmed == confirmed)
            return;

        IsPlayerBoneyardConfirmed = confirmed;
        _onBoneyardChanged.Accept();
    }

    public void ClearPlayerBoneyardSelection()
    {
        PlayerActiveBoneyardDice = Dice.None;
        IsPlayerBoneyardConfirmed = false;
        _onBoneyardChanged.Accept();
    }

    public void SetPlayersHand(IReadOnlyList<PlayerHand> hands)
    {
        // Owners missing from the new list disappear without an event. The hands are then added
        // one by one, each with its event, so a listener to the first cannot find the second yet.
        // If an owner occurs twice, the last hand stays.
        _playersHand.Clear();
        foreach (var hand in hands)
            SetPlayerHand(hand.OwnerId, hand);
    }

    public void SetResultPlayersHand(IReadOnlyList<PlayerHand> hands)
    {
        _playersResultHand.Clear();
        foreach (var hand in hands)
            SetResultPlayerHand(hand.OwnerId, hand);
    }

    public void SetPlayerHand(string playerId, PlayerHand hand)
    {
        _playersHand[playerId] = hand;
        EmitHandChanged(playerId);
    }

    public void SetResultPlayerHand(string playerId, PlayerHand hand)
    {
        _playersResultHand[playerId] = hand;
        _onResultPlayerHandChanged.Accept(HandChanged(playerId));
    }

    public void ClearPlayersHand()
    {
        // The keys are copied because SetPlayerHand writes to the dictionary inside the loop.
        foreach (var playerId in _playersHand.Keys.ToList())
            SetPlayerHand(playerId, PlayerHand.None);
    }

    public void ClearResultPlayersHand()
    {
        foreach (var playerId in _playersResultHand.Keys.ToList())
            SetResultPlayerHand(playerId, PlayerHand.None);
    }

    public void ClearBoardDices()
    {
        _boardDices.Clear();
        _onBoardDicesChanged.Accept();
    }

    public void SetBoardDices(IReadOnlyList<BoardDice> dices)
    {
        // Equal tiles in the same order raise nothing, though the list now holds the new objects.
        if (Replace(_boardDices, dices))
            return;

        // The chosen target may have left the board, and a pick must not point to a tile that is
        // no longer there.
        if (!PlayerBoardConnectionDice.IsNone && !_boardDices.Contains(PlayerBoardConnectionDice))
            PlayerBoardConnectionDice = BoardDice.None;

        _onBoardDicesChanged.Accept();
    }

    public void SetBoneyardDices(IReadOnlyList<Dice> dices, bool boneyardAvailable)
    {
        // Replace stands on the left so that it runs in every case; behind the && it could be
        // skipped and the tiles would stay old. The comparison needs the old availability, so the
        // property is set afterwards.
        var isSame = Replace(_boneyardDices, dices) && IsBoneyardAvailable == boneyardAvailable;
        IsBoneyardAvailable = boneyardAvailable;
        // Losing a picked tile is a change of its own and is announced even when tiles and
        // availability are the same.
        if (!boneyardAvailable && !PlayerActiveBoneyardDice.IsNone)
            PlayerActiveBoneyardDice = Dice.None;
        else if (isSame)
            return;

        _onBoneyardChanged.Accept();
    }

    public void SetGame(GameId game)
    {
        if (ActiveGame == game)
            return;

        ActiveGame = game;
        _onGameChanged.Accept();
        // The scoring hints on the board depend on which game is active.
        _onBoardDicesChanged.Accept();
    }

    public void SetRound(int round)
    {
        if (ActiveRound == round)
            return;

        ActiveRound = round;
        _onRoundChanged.Accept();
    }

    public void SetRoundResult(GameState state)
    {
        GameState = state;
        _onRoundResult.Accept();
    }

    /// <summary>Takes the new tiles over, and tells whether they are the old ones.</summary>
    private static bool Replace<T>(List<T> dices, IReadOnlyList<T> newDices) where T : Dice
    {
        var isSame = dices.SequenceEqual(newDices);
        // Copied before the clearing, because the caller may pass the very list this model
        // exposes, which Clear would empty.
        T[] copy = [.. newDices];
        dices.Clear();
        dices.AddRange(copy);
        return isSame;
    }

    private void EmitSelectionChanged()
    {
        _onBoardDicesChanged.Accept();
        EmitHandChanged(MainPlayerId);
    }

    private void EmitHandChanged(string playerId) => _onPlayerHandChanged.Accept(HandChanged(playerId));

    /// <summary>
    /// The second argument marks the main player's hand by the id known at this moment.
    /// </summary>
    private PlayerHandChangedEventArgs HandChanged(string playerId) => new(playerId, playerId == MainPlayerId);
}
