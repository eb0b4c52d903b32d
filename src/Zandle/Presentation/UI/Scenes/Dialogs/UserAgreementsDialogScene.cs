/*
 * Asks the player to accept the terms and passes the button and the tapped links to the presenter,
 * which supplies the text and closes the scene. The back button does not go through the presenter
 * but closes the game.
 */
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Welcomes a new player, who agrees to the terms once.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class UserAgreementsDialogScene
    : ZandleScene<IUserAgreementsDialogContract.IUserAgreementsDialogPresenter, UserAgreementsDialogPresenter>, IUserAgreementsDialogContract.IUserAgreementsDialogView
{
    public const string Endpoint = "UserAgreementsDialog";

    public void SetText(string text) => _text.Text.Text = text;

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnAccept.OnClickListener = _ => Presenter.OnButtonAcceptClick();
        // A subscription, unlike the single listener above, so OnExitScene has to remove it with
        // the same method.
        _text.Click += OnLinkClick;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // Attached first, so that OnCreateView can already set the text.
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    /// <summary>Without consent there is no game.</summary>
    protected override void OnBackButtonPressed() => Navigator.CloseGame();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
        _text.Click -= OnLinkClick;
    }

    /// <summary>
    /// The link is handed on as it comes from the text; what it opens is for the presenter to
    /// decide.
    /// </summary>
    private void OnLinkClick(object? sender, string link) => Presenter.OnButtonUserAgreementsClick(link);
}
