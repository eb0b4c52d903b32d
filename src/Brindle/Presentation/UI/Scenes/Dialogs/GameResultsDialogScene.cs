/*
 * Shows the rounds of one game in a list and leaves what happens on input to the presenter.
 * BindView makes the adapter and hooks up the controls. OnCreateScene attaches the view and then
 * hands over the game from the scene's arguments, and the presenter's ways back are
 * SetRoundResults and Close.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>All rounds of a game.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameResultsDialogScene
    : BrindleScene<IGameResultsDialogContract.IIGameResultsDialogPresenter, GameResultsDialogPresenter>, IGameResultsDialogContract.IGameResultsDialogView
{
    public const string Endpoint = "GameResultsDialog";

    private RoundResultsAdapter _roundResultsAdapter = null!;

    public void SetRoundResults(List<RoundResultViewModel> roundResults)
    {
        // The height depends on the count alone, so it is set before the rows arrive. The adapter
        // comes from BindView, which must have run by now.
        FitList(roundResults.Count);
        _roundResultsAdapter.SetData(roundResults);
    }

    public void Close() => CloseScene();

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Without a game in the arguments Initialize is left out, and the list keeps its height
        // from Build until SetRoundResults is called.
        if (SceneArgs<GameResultViewModel>.Read(Args) is { } result)
            Presenter.Initialize(result);
    }

    protected override void BindView()
    {
        _roundResultsAdapter = new(DetailedRoundResultView.Template);
        _recycler.SetAdapter(_roundResultsAdapter);
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        // A touch on the shade takes the same way out as the close button.
        _shade.OnTouchListener = _ => Presenter.OnBtnCloseClick();
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        Presenter.OnBtnCloseClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>Which game.</summary>
    public sealed class OpenSceneArgs(GameResultViewModel? data) : SceneArgs<GameResultViewModel>(data);
}
