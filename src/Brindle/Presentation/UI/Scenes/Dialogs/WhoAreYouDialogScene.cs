/*
 * Presents the name and picture given to a new player and passes his decision to the presenter.
 * Once attached, the presenter loads the data and fills the view through the setters; it also
 * reports saving and closes the scene through Close.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Shows a new player the name and picture that he was given, to keep or to replace with those of the social network.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class WhoAreYouDialogScene
    : BrindleScene<IWhoAreYouDialogContract.IWhoAreYouDialogPresenter, WhoAreYouDialogPresenter>, IWhoAreYouDialogContract.IWhoAreYouDialogView
{
    public const string Endpoint = "WhoAreYouDialog";

    public void SetUserName(string userName) => _nameText.Text = userName;

    public void SetUserAvatar(string userAvatar) => _avatar.SetImage(userAvatar);

    /// <summary>
    /// Affects just the ring around the avatar. The buttons stay clickable while saving, so the
    /// presenter must expect further clicks.
    /// </summary>
    public void SetSaving(bool saving) => _savingIndicator.SetVisible(saving);

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        // Saving means keeping the random name on show; nothing is typed here, so no text is
        // passed.
        _btnSaveName.OnClickListener = _ => Presenter.OnBtnBtnUseRandomNameClick();
        _btnLoginWithFacebook.OnClickListener = _ => Presenter.OnBtnLoginWithFacebookClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Comes after AttachView, since loading ends in calls to the setters above.
        Presenter.LoadData();
    }

    /// <summary>
    /// Back counts as closing, so the presenter hears of it just as it does of the close button.
    /// </summary>
    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
