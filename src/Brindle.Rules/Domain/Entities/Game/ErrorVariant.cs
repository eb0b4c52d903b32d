/*
 * Lists the grounds for refusing a command, which DesyncException carries when thrown and
 * ExecutionException when handed on as a value.
 */
namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>Why a command is refused.</summary>
public enum ErrorVariant
{
    /// <summary>
    /// As zero, this is the default; ExecutionException.None tests for it to tell that nothing was
    /// found.
    /// </summary>
    None = 0,
    NotMasterServer = 1,
    RoundAlreadyStarted = 2,
    GameAlreadyStarted = 3,
    GameNotStartedYet = 4,
    RoundNotStartedYet = 5,
    NotAllPlayersConnected = 6,
    PlayerHasNoRequiredDice = 7,
    PlayerIsNotActive = 8,
    PlayerHasValidDice = 9,
    BoardHasNotRequiredDice = 10,
    BoardAlreadyHasRequiredDice = 11,
    DiceHasNoEmptySlots = 12,
    DiceIsNull = 13,
    DicesHasNoCommonSide = 14,
    BoardHasNoValidSlot = 15,
    BoneyardHasNoRequiredDice = 16,
    BoneyardIsNotAvailable = 17,
    PlayerNotRegistered = 18,
}
