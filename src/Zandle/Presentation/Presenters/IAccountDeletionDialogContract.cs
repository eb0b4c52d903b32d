using Kestrova.Common.Presentation.Presenters;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Waits while the player's account is deleted.</summary>
public interface IAccountDeletionDialogContract
{
    interface IAccountDeletionDialogView : IView
    {
        /// <param name="result">Whether the account is gone.</param>
        void Close(bool result);
    }

    interface IAccountDeletionDialogPresenter : IPresenter<IAccountDeletionDialogView>
    {
        void OnViewCreated();
    }
}
