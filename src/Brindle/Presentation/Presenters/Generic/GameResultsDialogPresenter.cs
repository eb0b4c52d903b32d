using Kestrova.Common.Presentation.Models;
using static Kestrova.Common.Presentation.Presenters.IGameResultsDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Lists the rounds of a finished game.</summary>
public sealed class GameResultsDialogPresenter : IIGameResultsDialogPresenter
{
    public void AttachView(IGameResultsDialogView view) => throw new NotImplementedException();

    public void DetachView() => throw new NotImplementedException();

    public void Initialize(GameResultViewModel gameResult) => throw new NotImplementedException();

    public void OnBtnCloseClick() => throw new NotImplementedException();
}
