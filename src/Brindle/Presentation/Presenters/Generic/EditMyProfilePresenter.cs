/*
 * Edits the player's profile through an editor model that holds the values, the loading and saving
 * states and the knowledge of unsaved changes. AttachView subscribes the view to the model,
 * LoadData fills it, and the input handlers write to the model and not to the view. Saving and
 * both Facebook actions pass through one Save method, which closes the screen after a success if
 * asked to. Going back with unsaved changes opens a question, whose answer returns through
 * OnMessageBoxDialogResult.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IEditMyProfileContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Lets the player change his name, picture and country, and asks before changes are lost.</summary>
public sealed class EditMyProfilePresenter(IMyProfileEditorModel myProfileEditorModel) : IEditMyProfilePresenter
{
    private const int UnsavedChangesRequestCode = int.MinValue;

    private readonly IEditMyProfileOpenHandlerFunction _editMyProfileOpenHandlerFunction = EditMyProfileOpenHandlerFunction.Default;
    private readonly CompositeDisposable _disposables = [];
    private IEditMyProfileView? _view;

    public EditMyProfilePresenter() : this(new MyProfileEditorModel())
    {
    }

    public void AttachView(IEditMyProfileView view)
    {
        _view = view;
        // Drops the subscriptions of an earlier view, so that each value reaches the view once.
        _disposables.Clear();
        _disposables.Add(
            myProfileEditorModel.AvailableAvatars().Map(AvatarsResourcesRowItemViewModelMapper.Default.Map).Subscribe(view.SetAvailableAvatars),
            myProfileEditorModel.AvailableCountries().Map(CountriesResourcesRowItemViewModelMapper.Default.Map).Subscribe(view.SetAvailableCountries),
            myProfileEditorModel.UserCountry().Subscribe(view.SetUserCountry),
            myProfileEditorModel.UserAvatar().Subscribe(view.SetUserAvatar),
            myProfileEditorModel.UserName().Subscribe(view.SetUserName),
            myProfileEditorModel.IsFacebookAccountConencted().Subscribe(view.SetFacebookLinked),
            myProfileEditorModel.LoadingState().Map(IsInProgress).Subscribe(view.SetLoading),
            myProfileEditorModel.SavingState().Map(IsInProgress).Subscribe(view.SetSaving));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void TrackEditMyProfileOpen() => _editMyProfileOpenHandlerFunction.Execute();

    public async void LoadData()
    {
        // The method is async void, so no caller could catch a failure; it is logged here and the
        // screen stays open.
        try
        {
            await myProfileEditorModel.Initialize();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    public void OnBtnSaveClick() => Save(myProfileEditorModel.Save, thenClose: true);

    /// <summary>
    /// A picture without an id is passed on as an empty string, never as null; countries are
    /// treated alike.
    /// </summary>
    public void OnAvatarClick(ResourceViewModel avatar) => myProfileEditorModel.SetUserAvatar(avatar.Id ?? "");

    public void OnCountryClick(ResourceViewModel country) => myProfileEditorModel.SetUserCountry(country.Id ?? "");

    /// <summary>
    /// Spaces around the name do not count: " Ana " becomes "Ana", and a name of spaces becomes an
    /// empty string.
    /// </summary>
    public void OnEndEditUserName(string userName) => myProfileEditorModel.SetUserName(userName.Trim());

    public void OnBtnLoginWithFacebookClick() => Save(myProfileEditorModel.ConnectFacebookAccount, thenClose: true);

    /// <summary>
    /// Logging out keeps the editor open, while logging in and saving close it when they succeed.
    /// </summary>
    public void OnBtnLogoutFromFacebookClick() => Save(myProfileEditorModel.DisconnectFacebookAccount, thenClose: false);

    public void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult)
    {
        // Answers to other message boxes, such as one opened during a save, must neither save nor
        // close.
        if (dialogResult.RequestCode != UnsavedChangesRequestCode)
            return;

        // Three outcomes: yes saves, and closes after a success; no closes and gives the changes
        // up; a dismissed question does neither, and the player goes on editing.
        if (dialogResult.IsPositive)
            OnBtnSaveClick();
        else if (!dialogResult.IsNone)
            _view?.Close();
    }

    public void OnBtnBackClick()
    {
        // The question is asked only if something would be lost.
        if (!myProfileEditorModel.HasChanges())
        {
            _view?.Close();
            return;
        }

        _view?.OpenMessageBox(MessageBoxDialogViewModel.CreateChoice(
            StringId.ProfileUnsavedTitle.ToText(),
            StringId.ProfileUnsavedText.ToText(),
            StringId.ProfileSaveButton.ToText(),
            StringId.ProfileDiscardButton.ToText(),
            UnsavedChangesRequestCode));
    }

    private static bool IsInProgress(OperationState state) => state == OperationState.InProgress;

    /// <summary>After a failure the editor stays as it is, to try again.</summary>
    private async void Save(Func<Task> operation, bool thenClose)
    {
        // The operation runs whatever thenClose says, as it stands first in the condition. The
        // view is looked up when a message arrives, so a message that comes after DetachView is
        // dropped.
        if (await ProfileSaving.Run(myProfileEditorModel, operation, message => _view?.OpenMessageBox(message)) && thenClose)
            _view?.Close();
    }
}
