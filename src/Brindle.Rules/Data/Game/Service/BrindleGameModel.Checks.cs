using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Service;

// What speaks against a command. The first fault decides.
public sealed partial class BrindleGameModel
{
    public ErrorVariant FindCreateGameError(GameId gameId, CommandExecutionVariant variant)
    {
        if (IsForbidden(variant))
            return ErrorVariant.NotMasterServer;

        return gameId == GameId.None || _gameState == TriggerState.Active ? ErrorVariant.GameAlreadyStarted : ErrorVariant.None;
    }

    public ErrorVariant FindStartGameError(IReadOnlyList<string>? playersIds, CommandExecutionVariant variant)
    {
        if (_gameVariant == GameId.None)
            return ErrorVariant.PlayerNotRegistered;
        if (playersIds is not { Count: >= 2 })
            return ErrorVariant.NotAllPlayersConnected;
        if (IsForbidden(variant))
            return ErrorVariant.NotMasterServer;

        return _gameState == TriggerState.Active ? ErrorVariant.GameAlreadyStarted : ErrorVariant.None;
    }

    public ErrorVariant FindStartRoundError(CommandExecutionVariant variant)
    {
        if (IsForbidden(variant))
            return ErrorVariant.NotMasterServer;
        if (_roundState == TriggerState.Active)
            return ErrorVariant.RoundAlreadyStarted;

        return _gameState != TriggerState.Active ? ErrorVariant.GameNotStartedYet : ErrorVariant.None;
    }

    public ErrorVariant FindCompleteMoveError(string? playerId, Dice? dice, Dice? connectTo)
    {
        if (_roundState != TriggerState.Active)
            return ErrorVariant.RoundNotStartedYet;
        if (_gameState != TriggerState.Active)
            return ErrorVariant.GameNotStartedYet;
        if (dice is null || connectTo is null)
            return ErrorVariant.DiceIsNull;
        if (playerId is null || playerId != _activePlayerId)
            return ErrorVariant.PlayerIsNotActive;
        if (!connectTo.IsNone && !connectTo.HasCommonSide(dice))
            return ErrorVariant.DicesHasNoCommonSide;
        if (!HandOf(playerId).HasDice(dice))
            return ErrorVariant.PlayerHasNoRequiredDice;
        if (GetBoardDice(dice.SideA, dice.SideB) is not null)
            return ErrorVariant.BoardAlreadyHasRequiredDice;
        if (connectTo.IsNone)
            return _boardDices.Count > 0 ? ErrorVariant.BoardHasNoValidSlot : ErrorVariant.None;
        if (GetBoardDice(connectTo.SideA, connectTo.SideB) is not { } target)
            return ErrorVariant.BoardHasNotRequiredDice;

        return target.EmptySlots.Exists(dice.HasSide) ? ErrorVariant.None : ErrorVariant.DiceHasNoEmptySlots;
    }

    public ErrorVariant FindPickBoneyardDiceError(string? playerId, Dice? diceToPick)
    {
        if (_gameState != TriggerState.Active)
            return ErrorVariant.GameNotStartedYet;
        if (_roundState != TriggerState.Active)
            return ErrorVariant.RoundNotStartedYet;
        if (playerId is null || playerId != _activePlayerId)
            return ErrorVariant.PlayerIsNotActive;
        if (!IsBoneyardAvailable())
            return ErrorVariant.BoneyardIsNotAvailable;
        if (IsPlayerHasValidDice(playerId))
            return ErrorVariant.PlayerHasValidDice;

        return diceToPick is not null && (diceToPick.IsNone || Array.IndexOf(_boneyard, diceToPick) >= 0)
            ? ErrorVariant.None
            : ErrorVariant.BoneyardHasNoRequiredDice;
    }

    private bool IsForbidden(CommandExecutionVariant variant) => variant == CommandExecutionVariant.Processing && !IsMasterServer;
}
