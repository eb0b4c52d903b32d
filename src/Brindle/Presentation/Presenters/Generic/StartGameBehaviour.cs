using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Leads on from a player's wish to play: to a table, or to the question whether to play for nothing. Nobody is kept from a table.</summary>
public sealed class StartGameBehaviour(int playOfflineRequestCode)
{
    private IStartGameView? _view;
    private bool _isAsking;

    public void AttachView(IStartGameView startGameView) => (_view, _isAsking) = (startGameView, false);

    public void DetachView() => _view = null;

    public void HandleStartGameResult(StartGameResult startGameResult)
    {
        if (startGameResult.IsSuccess)
            _view?.OpenGameMatchmaking(BrindleGameViewModelMapper.Default.Map(startGameResult.Game!));
        else if (startGameResult.Error == StartGameError.NoInternetConnection)
            Ask(StringId.TournametNoInternetTitle, StringId.OfflineGameText.ToText());
        else if (startGameResult.Error == StartGameError.NotEnoughBalance)
            AskPoorPlayer(startGameResult.Game!.Cost);
    }

    /// <returns>Whether the question was this one, and what the player said.</returns>
    public bool? TakeAnswer(MessageBoxDialogResult answer)
    {
        if (answer.RequestCode != playOfflineRequestCode)
            return null;

        _isAsking = false;
        return answer.IsPositive;
    }

    private void AskPoorPlayer(int cost)
    {
        NotEnoughBalanceDialogOpenHandlerFunction.Default.Execute();
        Ask(StringId.ChipsShortTitle, StringId.ChipsShortText.ToText().Replace("{n}", cost.ToReadableNumber()));
    }

    /// <summary>A second tap, before the question covers the screen, must not ask it twice.</summary>
    private void Ask(StringId title, string message)
    {
        if (_view is null || _isAsking)
            return;

        _isAsking = true;
        _view.OpenOfflineGameConfirmationDialog(MessageBoxDialogViewModel.CreateChoice(
            title.ToText(), message, StringId.PlayForFunButton.ToText(), StringId.CancelButton.ToText(), playOfflineRequestCode));
    }
}
