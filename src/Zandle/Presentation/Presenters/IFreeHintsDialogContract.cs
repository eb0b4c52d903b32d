using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the free-hints dialog and its presenter ask of each other.</summary>
public interface IFreeHintsDialogContract
{
    interface IFreeHintsDialogView : IView
    {
        void SetHintsAmount(int amount);

        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        void OpenAdDialog(AdDialogViewModel adDialog);

        void Close();
    }

    interface IFreeHintsDialogPresenter : IPresenter<IFreeHintsDialogView>
    {
        void OnCreateView();

        void OnButtonCloseClick();

        void OnButtonWatchClick();

        void OnAdDialogResult(AdDialogResult adDialogResult);
    }
}
