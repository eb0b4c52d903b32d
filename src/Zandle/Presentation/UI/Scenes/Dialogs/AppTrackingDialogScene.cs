/*
 * Passes the player's answer to the presenter: the button calls OnButtonAcceptClick, a tap on a
 * link in the text OnButtonAllowClick. The presenter is attached on creation, can set the text
 * through SetText and ends the dialog through Close.
 */
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Explains why the system is about to ask for tracking.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AppTrackingDialogScene
    : ZandleScene<IAppTrackingDialogContract.IAppTrackingDialogPresenter, AppTrackingDialogPresenter>, IAppTrackingDialogContract.IAppTrackingDialogView
{
    public const string Endpoint = "AppTrackingDialog";

    public void SetText(string text) => _text.Text.Text = text;

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnAccept.OnClickListener = _ => Presenter.OnButtonAcceptClick();
        _text.Click += OnLinkClick;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
        // Undoes the subscription from BindView, so that a late tap on a link can't reach the
        // detached presenter.
        _text.Click -= OnLinkClick;
    }

    /// <summary>
    /// The link itself is ignored: whichever one is tapped, the presenter gets the same call.
    /// </summary>
    private void OnLinkClick(object? sender, string link) => Presenter.OnButtonAllowClick();
}
