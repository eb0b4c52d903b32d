/*
 * Starts deleting the account as soon as the view has been created, and closes the dialog with the
 * outcome. OnViewCreated does not await the work, so DeleteAccount catches and logs failures
 * itself.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using static Kestrova.Zandle.Presentation.Presenters.IAccountDeletionDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Deletes the player's account, once, and tells whether that worked.</summary>
public sealed class AccountDeletionDialogPresenter : IAccountDeletionDialogPresenter
{
    private readonly INimbalAuthRepository<ZandleUser> _authRepository;
    private readonly IZandleConfigRepository _configRepository;
    private IAccountDeletionDialogView? _view;

    public AccountDeletionDialogPresenter()
    {
        var factory = IZandleApplication.Impl.Instance!.GetRepositoriesFactory();
        _authRepository = factory.CreateNimbalAuthRepository();
        _configRepository = factory.CreateConfigRepository();
    }

    public void AttachView(IAccountDeletionDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnViewCreated() => DeleteAccount().Forget();

    private async Task DeleteAccount()
    {
        var isDeleted = false;
        try
        {
            await _authRepository.DeleteAccount(_configRepository.GetGoogleWebClientId());
            // Reached only if the repository call did not throw, so a failure leaves the value
            // false.
            isDeleted = true;
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }

        // Runs after success and failure alike. If the view was detached during the deletion, the
        // outcome is reported to nobody.
        _view?.Close(isDeleted);
    }
}
