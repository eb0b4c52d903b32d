/*
 * Shows a message box and closes it with the pressed button and the opener's request code. The box
 * is kept from Initialize on, since its code is needed when the answer comes.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using static Kestrova.Common.Presentation.Presenters.IMessageBoxDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Hands the player's answer back with the number that the opener gave.</summary>
public sealed class MessageBoxPresenter : IMessageBoxPresenter
{
    private IMessageBoxView? _view;
    private MessageBoxDialogViewModel _messageBox = new();

    public void AttachView(IMessageBoxView view) => _view = view;

    public void DetachView() => _view = null;

    public void Initialize(MessageBoxDialogViewModel? messageBox)
    {
        // Null becomes an empty box with no texts and request code 0.
        _messageBox = messageBox ?? new();
        _view?.SetMessageBox(_messageBox);
    }

    public void OnBtnPositiveClick() => Close(DialogResultVariant.Positive);

    public void OnBtnNegativeClick() => Close(DialogResultVariant.Negative);

    /// <summary>
    /// None lets the opener tell dismissing the box from pressing its negative button.
    /// </summary>
    public void OnBtnCancelClick() => Close(DialogResultVariant.None);

    private void Close(DialogResultVariant variant) => _view?.Close(new(variant, _messageBox.RequestCode));
}
