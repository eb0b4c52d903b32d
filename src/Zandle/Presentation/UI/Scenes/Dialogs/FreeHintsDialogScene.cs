/*
 * Passes taps, the back button and the ad's result to a presenter, and carries out what it
 * decides: show the amount, open a message or an ad, or close. The view takes no decision itself,
 * so a change to what watching or closing does belongs in the presenter.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Offers lightbulbs for an ad.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class FreeHintsDialogScene
    : ZandleScene<IFreeHintsDialogContract.IFreeHintsDialogPresenter, FreeHintsDialogPresenter>, IFreeHintsDialogContract.IFreeHintsDialogView
{
    public const string Endpoint = "FreeHintsDialog";

    /// <summary>
    /// An amount of 3 reads "+3".
    /// </summary>
    public void SetHintsAmount(int amount) => _hintsAmount.Text = $"+{amount}";

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void OpenAdDialog(AdDialogViewModel adDialog) => Navigator.OpenAdDialog(this, adDialog);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        // The shade, the button and the back key share one presenter call, so the ways out cannot
        // drift apart.
        _closeArea.OnTouchListener = _ => Presenter.OnButtonCloseClick();
        _buttonClose.OnClickListener = _ => Presenter.OnButtonCloseClick();
        _buttonWatch.OnClickListener = _ => Presenter.OnButtonWatchClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view is attached first, because OnCreateView may already call back to it.
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnAdDialogResult(AdDialogResult result) => Presenter.OnAdDialogResult(result);

    protected override void OnBackButtonPressed() => Presenter.OnButtonCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
