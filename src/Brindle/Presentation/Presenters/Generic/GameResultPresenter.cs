using Kestrova.Common.Presentation.Models;
using static Kestrova.Common.Presentation.Presenters.IGameResultContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows how the game ended, and leads on from there.</summary>
public sealed class GameResultPresenter : IGameResultPresenter
{
    public void AttachView(IGameResultView view) => throw new NotImplementedException();

    public void DetachView() => throw new NotImplementedException();

    public void Initialize(GameResultViewModel gameResult) => throw new NotImplementedException();

    public void OnViewReady() => throw new NotImplementedException();

    public void OnBtnContinueClick() => throw new NotImplementedException();

    public void OnGameResultCardClick() => throw new NotImplementedException();
}
