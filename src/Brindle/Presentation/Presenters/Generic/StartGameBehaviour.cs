using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Leads on from a player's wish to play: to the wheel, to a table, to the shop, or to the question whether to play for nothing.</summary>
public sealed class StartGameBehaviour(int playOfflineRequestCode)
{
    private IStartGameView? _view;
    private bool _isAsking;

    public void AttachView(IStartGameView startGameView) => (_view, _isAsking) = (startGameView, false);

    public void DetachView() => _view = null;

    public void HandleStartGameResult(StartGameResult startGameResult)
    {
        switch (startGameResult)
        {
            case { Running: { } running }:
                _view?.OpenGameMatchmaking(BrindleGameViewModelMapper.Default.Map(startGameResult.Game!) with { RunningRoomId = running.RoomId });
                break;
            case { IsSuccess: true, IsWinningScoreMultiplierAvailable: true }:
                _view?.OpenGameScoreMultiplier(BrindleGameViewModelMapper.Default.Map(startGameResult.Game!));
                break;
            case { IsSuccess: true }:
                _view?.OpenGameMatchmaking(BrindleGameViewModelMapper.Default.Map(startGameResult.Game!));
                break;
            case { Error: StartGameError.NoInternetConnection }:
                AskToPlayOffline();
                break;
            case { Error: StartGameError.NotEnoughBalance }:
                _view?.OpenNotEnoughBalanceDialog(new() { Title = StringId.ChipsShortTitle.ToText() });
                break;
        }
    }

    /// <returns>Whether the question was this one, and what the player said.</returns>
    public bool? TakeAnswer(MessageBoxDialogResult answer)
    {
        if (answer.RequestCode != playOfflineRequestCode)
            return null;

        _isAsking = false;
        return answer.IsPositive;
    }

    /// <summary>A second tap, before the question covers the screen, must not ask it twice.</summary>
    private void AskToPlayOffline()
    {
        if (_view is null || _isAsking)
            return;

        _isAsking = true;
        _view.OpenOfflineGameConfirmationDialog(MessageBoxDialogViewModel.CreateChoice(
            StringId.TournametNoInternetTitle.ToText(),
            StringId.OfflineGameText.ToText(),
            StringId.PlayForFunButton.ToText(),
            StringId.CancelButton.ToText(),
            playOfflineRequestCode));
    }
}
