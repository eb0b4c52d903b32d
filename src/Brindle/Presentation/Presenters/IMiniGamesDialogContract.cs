/*
 * Adds closing to the shared view and presenter of the small games; loading and the card clicks
 * come from those base interfaces.
 */
namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The small games in a dialog.</summary>
public interface IMiniGamesDialogContract
{
    interface IMiniGamesDialogView : IMiniGamesView
    {
        void Close();
    }

    interface IMiniGamesDialogPresenter : IMiniGamesPresenter<IMiniGamesDialogView>
    {
        void OnBtnCloseClick();
    }
}
