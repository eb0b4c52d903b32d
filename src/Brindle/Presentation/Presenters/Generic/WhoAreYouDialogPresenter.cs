/*
 * Binds a dialog to one profile model. Attaching subscribes the view to the model's picture, name
 * and saving state, and loading then initializes the model whose streams feed it. The two choice
 * buttons each run one model operation and close the dialog only if it succeeds, while the close
 * button saves nothing.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IWhoAreYouDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Lets a new player keep the name and picture that he was given, or take those of the social network.</summary>
public sealed class WhoAreYouDialogPresenter(IMyProfileEditorModel myProfileEditorModel) : IWhoAreYouDialogPresenter
{
    private readonly CompositeDisposable _disposables = [];
    private IWhoAreYouDialogView? _view;

    public WhoAreYouDialogPresenter() : this(new MyProfileEditorModel())
    {
    }

    public void AttachView(IWhoAreYouDialogView view)
    {
        // Set before subscribing, so that a value delivered during Subscribe already finds the
        // view.
        _view = view;
        // Attaching twice would otherwise leave two sets of subscriptions feeding the view.
        _disposables.Clear();
        _disposables.Add(
            myProfileEditorModel.UserAvatar().Map(AvatarImagePathMapper.Default.Map).Subscribe(avatar => _view?.SetUserAvatar(avatar)),
            myProfileEditorModel.UserName().Subscribe(name => _view?.SetUserName(name)),
            myProfileEditorModel.SavingState().Subscribe(state => _view?.SetSaving(state == OperationState.InProgress)));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public async void LoadData()
    {
        try
        {
            await myProfileEditorModel.Initialize();
        }
        catch (Exception exception)
        {
            // Nobody can await an async void method, so a failed load is caught here and ends in
            // the log.
            Log.Warning(exception);
        }
    }

    public void OnBtnBtnUseRandomNameClick() => CloseAfter(myProfileEditorModel.Save);

    public void OnBtnLoginWithFacebookClick() => CloseAfter(myProfileEditorModel.ConnectFacebookAccount);

    public void OnBtnCloseClick() => _view?.Close();

    private async void CloseAfter(Func<Task> operation)
    {
        // The view is read again after the wait: if it was detached meanwhile, the field is null
        // and nothing is closed.
        if (await ProfileSaving.Run(myProfileEditorModel, operation, message => _view?.OpenMessageBox(message)))
            _view?.Close();
    }
}
