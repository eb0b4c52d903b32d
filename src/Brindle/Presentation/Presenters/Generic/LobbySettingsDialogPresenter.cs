/*
 * Offers the games and winning scores for a private table as two lists of rows, each row carrying
 * its own selected flag. Initialize fills the lists and marks the current choice, a click replaces
 * a list with a newly marked copy, and closing reads the marked rows back as the result. The view
 * gets the lists through the subscriptions made in AttachView.
 */
using System.Globalization;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using static Kestrova.Common.Presentation.Presenters.ILobbySettingsDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Has the host of a private table choose what is played there, and to how many points.</summary>
public sealed class LobbySettingsDialogPresenter : ILobbySettingsDialogPresenter
{
    private readonly IBrindleGamesModel _brindleGamesModel = new BrindleGamesModel();
    private readonly IBrindleConfigModel _configModel = new BrindleConfigModel();
    private readonly BehaviorProperty<List<SelectableBrindleGameViewModel>> _gameModes = new([]);
    private readonly BehaviorProperty<List<SelectableLobbyWinScoreViewModel>> _winScores = new([]);
    private readonly CompositeDisposable _disposables = [];
    private ILobbySettingsDialogView? _view;

    public void AttachView(ILobbySettingsDialogView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(_gameModes.Subscribe(view.SetGameModes), _winScores.Subscribe(view.SetWinScores));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void Initialize(LobbySettingsDialogViewModel lobbySettingsDialogInfo)
    {
        _gameModes.Set(
        [
            .. BrindleGameViewModelMapper.Default.Map(_brindleGamesModel.GetBrindleGames())
                .Select(game => new SelectableBrindleGameViewModel(game, game.Id == lobbySettingsDialogInfo.SelectedGameModeId)),
        ]);
        // Configured scores may repeat and come in any order: 21, 11, 21 becomes 11, 21. If the
        // current score is not among them, no row is marked.
        _winScores.Set(
        [
            .. _configModel.GetLobbyWinScores().Distinct().Order().Select(score => new SelectableLobbyWinScoreViewModel(
                new(score, score.ToString(CultureInfo.InvariantCulture)), score == lobbySettingsDialogInfo.SelectedWinScore)),
        ]);
    }

    /// <summary>
    /// Compares the game and not the whole row, since the clicked row still carries its old flag.
    /// Clicking the chosen row again leaves it chosen.
    /// </summary>
    public void OnGameModeClick(SelectableBrindleGameViewModel gameMode) =>
        _gameModes.Set([.. _gameModes.Get().Select(row => row with { IsSelected = row.BrindleGame == gameMode.BrindleGame })]);

    public void OnWinScoreClick(SelectableLobbyWinScoreViewModel winScore) =>
        _winScores.Set([.. _winScores.Get().Select(row => row with { IsSelected = row.WinScore == winScore.WinScore })]);

    /// <summary>
    /// Closing always hands over the present selection, with null for a list that has no marked
    /// row.
    /// </summary>
    public void OnBtnCloseClick() => _view?.Close(new(
        _gameModes.Get().Find(static row => row.IsSelected)?.BrindleGame,
        _winScores.Get().Find(static row => row.IsSelected)?.WinScore));
}
