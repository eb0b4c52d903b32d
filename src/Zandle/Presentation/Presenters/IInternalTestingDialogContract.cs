/*
 * Connects a dialog of test switches with its presenter. Each switch is a pair: a click that
 * carries no value, and a Set method on the view that carries the new state. The presenter
 * therefore has to know the current state, and the view just displays it.
 */
using Kestrova.Common.Presentation.Presenters;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Switches for those who test the game.</summary>
public interface IInternalTestingDialogContract
{
    interface IInternalTestingDialogView : IView
    {
        void SetAdsTestModeEnabled(bool enabled);

        void SetLoggingEnabled(bool enabled);

        void SetSandboxModeEnabled(bool enabled);

        void SetEasyModeEnabled(bool enabled);

        void SetSandboxTournamentEnabled(bool enabled);

        void Close();
    }

    interface IInternalTestingDialogPresenter : IPresenter<IInternalTestingDialogView>
    {
        void OnViewReady();

        void OnBtnAdsTestModeClick();

        void OnBtnLoggingClick();

        void OnBtnSandboxModeClick();

        void OnBtnEasyModeClick();

        void OnBtnSandboxTournamentClick();

        void OnBtnCloseClick();
    }
}
