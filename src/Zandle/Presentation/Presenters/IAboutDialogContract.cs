using Kestrova.Common.Presentation.Presenters;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Who made the game, its version, and the way to its makers.</summary>
public interface IAboutDialogContract
{
    interface IAboutDialogView : IView
    {
        void SetAppVersion(string version);

        void SetContactUsEmail(string email);

        void OpenWebPage(string uri);

        void Close();
    }

    interface IAboutDialogPresenter : IPresenter<IAboutDialogView>
    {
        void OnCreateView();

        void OnBtnCloseClick();

        void OnBtnContactUsClick();
    }
}
