using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>Shows a new player the name and picture that he was given.</summary>
public interface IWhoAreYouDialogContract
{
    interface IWhoAreYouDialogView : IView
    {
        void SetUserName(string userName);

        /// <param name="userAvatar">The path of the picture.</param>
        void SetUserAvatar(string userAvatar);

        void SetSaving(bool saving);

        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        void Close();
    }

    interface IWhoAreYouDialogPresenter : IPresenter<IWhoAreYouDialogView>
    {
        void LoadData();

        void OnBtnBtnUseRandomNameClick();

        void OnBtnLoginWithFacebookClick();

        void OnBtnCloseClick();
    }
}
