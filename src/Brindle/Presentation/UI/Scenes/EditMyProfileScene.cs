/*
 * Runs the profile editor: the presenter supplies name, pictures and countries, and the view
 * reports picks and typing. Two adapters, made in BindView, feed the lists and hold the selection
 * shown. Actions by the player go through AfterTyping, which reports the name first, because the
 * text field may still hold words the presenter has not heard of.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Where the player chooses his name, picture and country.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class EditMyProfileScene
    : BrindleScene<IEditMyProfileContract.IEditMyProfilePresenter, EditMyProfilePresenter>, IEditMyProfileContract.IEditMyProfileView
{
    public const string Endpoint = "EditMyProfile";

    /// <summary>
    /// Null until BindView has run; the setters for data and selection use the adapters without a
    /// check and must come after it.
    /// </summary>
    private ResourcesAdapter _avatarsAdapter = null!;
    private ResourcesAdapter _countriesAdapter = null!;

    public void SetUserName(string userName) => _inputName.Text = userName;

    public void SetUserAvatar(string userAvatar) => _avatarsAdapter.SetSelected(userAvatar);

    public void SetUserCountry(string userCountry) => _countriesAdapter.SetSelected(userCountry);

    public void SetAvailableAvatars(List<ResourcesRowItemViewModel> avatars) => _avatarsAdapter.SetData(avatars);

    public void SetAvailableCountries(List<ResourcesRowItemViewModel> countries) => _countriesAdapter.SetData(countries);

    /// <summary>
    /// The three always change together: linked offers logout and locks name and avatar, unlinked
    /// offers login and lifts the lock. The country stays open in both cases.
    /// </summary>
    public void SetFacebookLinked(bool linked)
    {
        _btnLoginFB.SetVisible(!linked);
        _btnLogoutFB.SetVisible(linked);
        _facebookLocker.SetActive(linked);
    }

    public void SetLoading(bool loading)
    {
        _loadingIndicator.SetVisible(loading);
        // Hidden while loading, so that nothing can be edited that the arriving data would
        // overwrite.
        _content.SetActive(!loading);
    }

    public void SetSaving(bool saving)
    {
        _savingIndicator.SetVisible(saving);
        // The button goes while its spinner shows in the same spot, which also prevents a second
        // save by click.
        _btnSave.SetVisible(!saving);
    }

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void Close() => Navigator.GoBackOrDefault();

    protected override void BindView()
    {
        // Adapters exist before they are set on the lists, and each pick is wrapped so that the
        // name typed so far is reported before it.
        _avatarsAdapter = new(_avatarViewRef) { OnClickListener = avatar => AfterTyping(() => Presenter.OnAvatarClick(avatar)) };
        _countriesAdapter = new(_countryViewRef) { OnClickListener = country => AfterTyping(() => Presenter.OnCountryClick(country)) };
        _avatarsRecycler.SetAdapter(_avatarsAdapter);
        _countriesRecycler.SetAdapter(_countriesAdapter);
        // A named method and not a lambda, since OnExitScene must remove the very same handler.
        _inputName.Submitted += EndTyping;
        _btnBack.OnClickListener = _ => AfterTyping(Presenter.OnBtnBackClick);
        _btnSave.OnClickListener = _ => AfterTyping(Presenter.OnBtnSaveClick);
        _btnLoginFB.OnClickListener = _ => AfterTyping(Presenter.OnBtnLoginWithFacebookClick);
        _btnLogoutFB.OnClickListener = _ => AfterTyping(Presenter.OnBtnLogoutFromFacebookClick);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.LoadData();
        Presenter.TrackEditMyProfileOpen();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Message boxes are the one kind of dialog whose answer matters here.
        if (dialog is MessageBoxDialogScene messageBox)
            Presenter.OnMessageBoxDialogResult(messageBox.Result);
    }

    /// <summary>
    /// Typed text is reported even on the way out, so the presenter can take an unfinished change
    /// into account.
    /// </summary>
    protected override void OnBackButtonPressed() => AfterTyping(Presenter.OnBtnBackClick);

    protected override void OnExitScene()
    {
        base.OnExitScene();
        _inputName.Submitted -= EndTyping;
        Presenter.DetachView();
    }

    /// <summary>
    /// Sends the whole text each time, changed or not. Submitting and then clicking save reports
    /// the same name twice, so the presenter must accept repeats.
    /// </summary>
    private void EndTyping() => Presenter.OnEndEditUserName(_inputName.Text);

    /// <summary>A field keeps the keyboard until something else is done, and that must find the name as it was typed.</summary>
    private void AfterTyping(Action action)
    {
        // Order matters: with a new name typed and save clicked at once, the presenter gets the
        // name first and then the save. The other way round it would save the old one.
        EndTyping();
        action();
    }
}
