using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>
/// What lies over the table and holds the game back. A dialog counts as open from the moment when it is asked for, so that
/// nothing slips past while it loads, until the screen says that it has gone or will never come.
/// </summary>
public sealed partial class GamePresenter
{
    /// <summary>What the player is asked is whether to close the window, not whether to go home.</summary>
    private bool _isClosing;

    public void OnRoundResultDialogOpen()
    {
    }

    public void OnRoundResultDialogResult() => Local.IsRoundResultDialogOpen = false;

    public void OnAdBreakDialogOpen()
    {
    }

    public void OnAdBreakDialogResult() => Local.IsAdBreakDialogOpen = false;

    public void OnBtnHomeClick()
    {
        if (_view is null || _hasLeft || Local.IsQuitDialogOpen)
            return;

        Local.IsQuitDialogOpen = true;
        _view.OpenQuitGameDialog(IsGameOver
            ? new QuitGameInfoViewModel(0, IsFreeToLeave: true)
            : new QuitGameInfoViewModel(_model.GameHandler.PaidGamePrice().Get(), Remote.RoomState().Get().IsUnreachable));
    }

    public void OnQuitGameDialogOpen()
    {
    }

    public void OnQuitGameDialogResult(bool result)
    {
        Local.IsQuitDialogOpen = false;
        var closes = _isClosing;
        _isClosing = false;
        if (!result || _hasLeft)
            return;

        if (!IsGameOver) // who has seen the end has nothing to give up any more
            _model.GameHandler.PlayerQuitGame();
        LeaveRoom();
        if (closes)
            _view?.CloseGame();
        else
            _view?.GoHome();
    }

    /// <summary>A game that was paid for is not thrown away without a word, but whoever closes the window once more, while he is asked, insists.</summary>
    public bool OnCloseWindow()
    {
        if (IsGameOver || _model.GameHandler.PaidGamePrice().Get() == 0)
            return false;

        if (Local.IsQuitDialogOpen)
        {
            // Against a person his seat is kept, and he may come back to it.
            if (!Remote.RoomState().Get().IsOnline)
                _model.GameHandler.PlayerQuitGame();
            return false;
        }

        OnBtnHomeClick();
        return _isClosing = Local.IsQuitDialogOpen;
    }

    public void OnBtnSettingsClick()
    {
        if (_view is null || Local.IsSettingsDialogOpen)
            return;

        Local.IsSettingsDialogOpen = true;
        _view.OpenSettingsDialog(new SettingsDialogViewModel(isCloseGameAvailable: false));
    }

    public void OnSettingsDialogOpen()
    {
    }

    public void OnSettingsDialogResult() => Local.IsSettingsDialogOpen = false;

    public void OnBtnLobbyClick()
    {
        if (Local.IsLobbyGame)
            _view?.GoLobby("");
    }

    private void ShowRoundResult()
    {
        if (_view is null)
            return;

        Local.IsRoundResultDialogOpen = true;
        _view.ShowRoundResult(RoundResultViewModelMapper.Default.Map(Local, Remote));
    }
}
