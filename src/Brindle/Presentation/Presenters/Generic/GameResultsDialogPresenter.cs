/*
 * Fills the dialog with a finished game's rounds: Initialize maps the result state and both
 * players and hands the rows straight to the view. Nothing is kept, so the view must be attached
 * before Initialize.
 */
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using static Kestrova.Common.Presentation.Presenters.IGameResultsDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Lists the rounds of a finished game.</summary>
public sealed class GameResultsDialogPresenter : IIGameResultsDialogPresenter
{
    private IGameResultsDialogView? _view;

    public void AttachView(IGameResultsDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void Initialize(GameResultViewModel gameResult) => _view?.SetRoundResults(
        RoundResultViewModelMapper.Default.Map(gameResult.Result.ResultState, gameResult.MainPlayer, gameResult.OpponentPlayer));

    public void OnBtnCloseClick() => _view?.Close();
}
