/*
 * Splits profile editing between a view that shows the values and choices and a presenter that
 * hears each change. Picks and the edited name arrive one by one, whereas OnBtnSaveClick carries
 * no values, so the presenter has to hold them until then.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

public interface IEditMyProfileContract
{
    interface IEditMyProfileView : IView
    {
        void SetUserName(string userName);

        void SetUserAvatar(string userAvatar);

        void SetUserCountry(string userCountry);

        void SetAvailableAvatars(List<ResourcesRowItemViewModel> avatars);

        void SetAvailableCountries(List<ResourcesRowItemViewModel> countries);

        void SetFacebookLinked(bool linked);

        void SetLoading(bool loading);

        /// <summary>
        /// Told apart from SetLoading, so the view can treat a running save differently from the
        /// first load.
        /// </summary>
        void SetSaving(bool saving);

        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        void Close();
    }

    interface IEditMyProfilePresenter : IPresenter<IEditMyProfileView>
    {
        void TrackEditMyProfileOpen();

        void LoadData();

        void OnBtnSaveClick();

        void OnAvatarClick(ResourceViewModel avatar);

        void OnCountryClick(ResourceViewModel country);

        /// <param name="userName">As the player left it.</param>
        void OnEndEditUserName(string userName);

        void OnBtnLoginWithFacebookClick();

        void OnBtnLogoutFromFacebookClick();

        /// <summary>
        /// Brings the answer to OpenMessageBox, which returns nothing itself.
        /// </summary>
        void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult);

        void OnBtnBackClick();
    }
}
