/*
 * Splits a message dialog into a view and a presenter; the answer leaves through the view's Close
 * as a MessageBoxDialogResult.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>A message with up to two answers.</summary>
public interface IMessageBoxDialogContract
{
    interface IMessageBoxView : IView
    {
        void SetMessageBox(MessageBoxDialogViewModel messageBox);

        void Close(MessageBoxDialogResult result);
    }

    interface IMessageBoxPresenter : IPresenter<IMessageBoxView>
    {
        /// <summary>
        /// The message may be null, so an implementation has to cope with having nothing to show.
        /// </summary>
        void Initialize(MessageBoxDialogViewModel? messageBox);

        void OnBtnPositiveClick();

        void OnBtnNegativeClick();

        void OnBtnCancelClick();
    }
}
