using Kestrova.Common.Presentation.Presenters;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What a player agrees to before the first game.</summary>
public interface IUserAgreementsDialogContract
{
    interface IUserAgreementsDialogView : IView
    {
        /// <param name="text">With links.</param>
        void SetText(string text);

        void OpenWebPage(string url);

        void Close();
    }

    interface IUserAgreementsDialogPresenter : IPresenter<IUserAgreementsDialogView>
    {
        void OnCreateView();

        void OnButtonAcceptClick();

        /// <param name="id">That of the link.</param>
        void OnButtonUserAgreementsClick(string id);
    }
}
