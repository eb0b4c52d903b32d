using System.Numerics;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Leads the table.</summary>
public sealed class GamePresenter : IGamePresenter
{
    public void AttachView(IGameView view) => throw new NotImplementedException();

    public void DetachView() => throw new NotImplementedException();

    public void Connect() => throw new NotImplementedException();

    public void End() => throw new NotImplementedException();

    public void OnViewReady() => throw new NotImplementedException();

    public void OnRoundResultDialogOpen() => throw new NotImplementedException();

    public void OnRoundResultDialogResult() => throw new NotImplementedException();

    public void OnAdBreakDialogOpen() => throw new NotImplementedException();

    public void OnAdBreakDialogResult() => throw new NotImplementedException();

    public void OnQuitGameDialogOpen() => throw new NotImplementedException();

    public void OnQuitGameDialogResult(bool result) => throw new NotImplementedException();

    public void OnSettingsDialogOpen() => throw new NotImplementedException();

    public void OnSettingsDialogResult() => throw new NotImplementedException();

    public void OnBoardDiceClick(BoardDiceViewModel boardDice) => throw new NotImplementedException();

    public void OnBoardConnectionDiceChanged(BoardDiceViewModel? boardDice) => throw new NotImplementedException();

    public void OnMainPlayerMissTurnTimer() => throw new NotImplementedException();

    public void OnOpponentPlayerMissTurnTimer() => throw new NotImplementedException();

    public void OnPlayerDropDice(PlayerDiceViewModel playerDice) => throw new NotImplementedException();

    public void OnPlayerHandDiceSelectionChanged(PlayerDiceViewModel? selectedDice, bool confirmed) => throw new NotImplementedException();

    public void OnPlayerHandDraggingDice(PlayerDiceViewModel playerDice, Vector3 position, bool thresholdPassed) => throw new NotImplementedException();

    public void OnPlayerPickDice(BoneyardDiceViewModel playerDice) => throw new NotImplementedException();

    public void OnPlayerBoneyardDiceSelectionChanged(BoneyardDiceViewModel? selectedDice, bool confirmed) => throw new NotImplementedException();

    public void OnBtnCloseChatClick() => throw new NotImplementedException();

    public void OnBtnOpenChatClick() => throw new NotImplementedException();

    public void OnBtnSendGameLogClick() => throw new NotImplementedException();

    public void OnStartChattingHintClick() => throw new NotImplementedException();

    public void OnEmojiMessageClick(EmojiMessageViewModel emojiMessage) => throw new NotImplementedException();

    public void OnLocalizedMessageClick(LocalizedMessageViewModel localizedMessage) => throw new NotImplementedException();

    public void OnSubmitCustomMessage(string message) => throw new NotImplementedException();

    public void OnMainPlayerClick() => throw new NotImplementedException();

    public void OnOpponentPlayerClick() => throw new NotImplementedException();

    public void OnBtnHomeClick() => throw new NotImplementedException();

    public void OnBtnLobbyClick() => throw new NotImplementedException();

    public void OnBtnSettingsClick() => throw new NotImplementedException();
}
