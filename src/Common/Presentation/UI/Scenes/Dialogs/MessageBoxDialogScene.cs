/*
 * Shows a title, a message and up to two answers, and keeps the result for whoever opened it.
 * OnCreateScene attaches the view and passes the scene arguments to the presenter, which fills the
 * view through SetMessageBox. Clicks, the back button and a tap on the shade all go to the
 * presenter, and it ends the dialog with Close. The positive answer has two buttons, of which
 * SetMessageBox shows at most one.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>A message over the screen, with up to two answers. Escape and a tap beside it give none.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MessageBoxDialogScene
    : AppSceneController<IMessageBoxDialogContract.IMessageBoxPresenter, MessageBoxPresenter>, IMessageBoxDialogContract.IMessageBoxView
{
    public const string Endpoint = "MessageBoxDialog";

    private AbstractButton _btnAccept = null!;
    private AbstractButton _btnDestroy = null!;

    public LocalizedText Title { get; private set; } = null!;

    public LocalizedText Message { get; private set; } = null!;

    /// <summary>
    /// Refers to either _btnAccept or _btnDestroy and may change with SetMessageBox, so read it
    /// anew after that call.
    /// </summary>
    public AbstractButton BtnPositive { get; private set; } = null!;

    public AbstractButton BtnNegative { get; private set; } = null!;

    public AbstractButton BtnCancel { get; private set; } = null!;

    /// <summary>
    /// Gives the default value as long as Close has stored nothing.
    /// </summary>
    public MessageBoxDialogResult Result => GetSceneResult(default(MessageBoxDialogResult));

    public void SetMessageBox(MessageBoxDialogViewModel messageBox)
    {
        Title.SetLocalizedText(messageBox.Title ?? string.Empty);
        Message.SetLocalizedText(messageBox.Message ?? string.Empty);
        BtnPositive = messageBox.IsDestructive ? _btnDestroy : _btnAccept;
        // One of the two calls always passes null, which hides that button. A destructive box with
        // the text "Delete" hides _btnAccept and shows "Delete" on _btnDestroy.
        ShowButton(_btnAccept, messageBox.IsDestructive ? null : messageBox.BtnPositive);
        ShowButton(_btnDestroy, messageBox.IsDestructive ? messageBox.BtnPositive : null);
        ShowButton(BtnNegative, messageBox.BtnNegative);
    }

    public void Close(MessageBoxDialogResult result)
    {
        SetSceneResult(result);
        CloseScene();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Read may give null here, and it is passed on, so the presenter has to deal with a box
        // opened without arguments.
        Presenter.Initialize(SceneArgs<MessageBoxDialogViewModel>.Read(Args));
    }

    protected override void BindView()
    {
        // Both buttons are wired by field and not through BtnPositive, because that property may
        // point to the other one later.
        _btnAccept.OnClickListener = _ => Presenter.OnBtnPositiveClick();
        _btnDestroy.OnClickListener = _ => Presenter.OnBtnPositiveClick();
        BtnNegative.OnClickListener = _ => Presenter.OnBtnNegativeClick();
        BtnCancel.OnClickListener = _ => Presenter.OnBtnCancelClick();
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        // Handled as a cancel, so the back button takes the same way out as the close button and
        // the shade.
        Presenter.OnBtnCancelClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private static void ShowButton(AbstractButton button, string? text)
    {
        // An answer without text is not offered: null and an empty string both hide the button.
        button.Object.SetActive(!string.IsNullOrEmpty(text));
        button.SetText(text ?? string.Empty);
    }

    /// <summary>What to say and to offer.</summary>
    public sealed class OpenSceneArgs(MessageBoxDialogViewModel? messageBox) : SceneArgs<MessageBoxDialogViewModel>(messageBox)
    {
        public MessageBoxDialogViewModel? MessageBox => Data;
    }
}
