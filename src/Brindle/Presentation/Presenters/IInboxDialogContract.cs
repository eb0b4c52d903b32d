using System.Collections;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>Messages, one after the other.</summary>
public interface IInboxDialogContract
{
    interface IInboxDialogView : IView
    {
        /// <summary>Brings the message in while it runs.</summary>
        IEnumerator ShowIncomingMessage(InboxMessageViewModel message);

        /// <summary>Takes the shown message away while it runs.</summary>
        IEnumerator HideActiveMessage();

        void Close();
    }

    interface IInboxDialogPresenter : IPresenter<IInboxDialogView>
    {
        /// <param name="withEmptyMessage">Whether an empty inbox shows samples rather than closing.</param>
        void LoadData(bool withEmptyMessage);

        void OnBtnContinueClick();

        /// <summary>Counts all messages as read, also those that were not shown.</summary>
        void OnBtnCloseClick();
    }
}
