using Kestrova.Core.Extentions;

namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>The whole game at one moment. Nobody changes it.</summary>
public sealed record GameState
{
    /// <summary>No game.</summary>
    public static GameState Empty => new() { MaxScore = -1, MaxRound = -1, Round = -1, IsEmpty = true };

    /// <summary>The seats in turn order.</summary>
    public IReadOnlyList<string> PlayersIds { get; init; } = [];

    /// <summary>Places that keep their order; one whose tile was taken holds none.</summary>
    public IReadOnlyList<Dice> Boneyard { get; init; } = [];

    public IReadOnlyList<PlayerHand> PlayersHands { get; init; } = [];

    /// <summary>The points of the finished rounds.</summary>
    public IReadOnlyList<PlayerScore> PlayersTotalScore { get; init; } = [];

    /// <summary>The points of the current round.</summary>
    public IReadOnlyList<PlayerScore> PlayersRoundScore { get; init; } = [];

    /// <summary>In the order in which they were placed.</summary>
    public IReadOnlyList<BoardDice> BoardDices { get; init; } = [];

    /// <summary>What was placed and passed in the current round. Draws are not recorded.</summary>
    public IReadOnlyList<PlayerAction> RoundActions { get; init; } = [];

    public IReadOnlyList<RoundResult> RoundResults { get; init; } = [];

    /// <summary>Who opened the current round.</summary>
    public string? FirstMovePlayerId { get; init; }

    /// <summary>Who is to move; nobody between rounds.</summary>
    public string? ActivePlayerId { get; init; }

    public TriggerState RoundRunningState { get; init; }

    public TriggerState GameRunningState { get; init; }

    public GameId Game { get; init; }

    /// <summary>The score that wins.</summary>
    public int MaxScore { get; init; }

    public int MaxRound { get; init; }

    public int Round { get; init; }

    /// <summary>Seconds on the game's clock.</summary>
    public float GameStartTime { get; init; }

    public bool IsEmpty { get; init; }

    public bool HasRoundActions => RoundActions.Count > 0;

    public bool IsRoundJustStarted => !HasRoundActions;

    public int GetPlayerTotalScore(string id) => ScoreOf(PlayersTotalScore, id);

    public int GetPlayerRoundScore(string id) => ScoreOf(PlayersRoundScore, id);

    public int GetPlayerScore(string id) => GetPlayerTotalScore(id) + GetPlayerRoundScore(id);

    public TimeSpan GetGameDuration() =>
        RoundResults.Count == 0 ? TimeSpan.Zero : new TimeSpan((long)((RoundResults[^1].RoundEndTime - GameStartTime) * TimeSpan.TicksPerSecond));

    public bool IsBoneyardAvailable() => Game != GameId.Block && Boneyard.Any(static dice => !dice.IsNone);

    public List<BoardDiceEmptySlots> GetBoardEmptySlots() => EmptySlotsOf(BoardDices);

    /// <summary>Any tile fits an empty board.</summary>
    public static bool IsDiceCanBePlacedOnBoard(IReadOnlyCollection<BoardDiceEmptySlots>? slots, int a, int b) =>
        slots.IsNullOrEmpty() || slots.Any(slot => slot.EmptySlots.Contains(a) || slot.EmptySlots.Contains(b));

    public bool IsPlayerHasValidDice(string id)
    {
        var slots = GetBoardEmptySlots();
        return PlayersHands.FirstOrDefault(hand => hand.OwnerId == id)?.Dices.Exists(dice => IsDiceCanBePlacedOnBoard(slots, dice.SideA, dice.SideB)) ?? false;
    }

    public bool IsPlayerMustPickBoneyardDice(string? id) => id is not null && id == ActivePlayerId && IsBoneyardAvailable() && !IsPlayerHasValidDice(id);

    internal static List<BoardDiceEmptySlots> EmptySlotsOf(IEnumerable<BoardDice> board)
    {
        var all = new List<BoardDiceEmptySlots>();
        foreach (var dice in board.Where(static dice => dice.HasEmptySlot))
        {
            var slots = new BoardDiceEmptySlots(dice);
            slots.EmptySlots.UnionWith(dice.EmptySlots);
            all.Add(slots);
        }

        return all;
    }

    private static int ScoreOf(IReadOnlyList<PlayerScore> scores, string id) => scores.FirstOrDefault(score => score.OwnerId == id)?.Score ?? 0;
}
