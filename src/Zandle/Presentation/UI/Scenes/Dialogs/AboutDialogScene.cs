/*
 * Shows the version and a contact address, and opens the internal testing dialog after enough taps
 * on the logo. The close button, the shade and the back key all take the same way, through the
 * presenter's OnBtnCloseClick, and Close lets the presenter end the dialog. Logo taps don't reach
 * the presenter: the scene counts them and calls Navigator itself.
 */
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Who made the game. Those who know tap its name a few times to reach the switches for testing.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AboutDialogScene
    : ZandleScene<IAboutDialogContract.IAboutDialogPresenter, AboutDialogPresenter>, IAboutDialogContract.IAboutDialogView
{
    public const string Endpoint = "AboutDialog";

    private const int ClickToInternalTestingDialog = 7;

    private int _clickCount;

    public void SetAppVersion(string version) => _appVersion.Text = version;

    public void SetContactUsEmail(string email) => _btnContactUs.SetText(email);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _closeArea.OnTouchListener = _ => Presenter.OnBtnCloseClick();
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnContactUs.OnClickListener = _ => Presenter.OnBtnContactUsClick();
        _btnLogo.Clicked += OnLogoClick;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void OnLogoClick()
    {
        // True on taps 7, 14, 21 and so on. The count has no time limit and isn't reset after a
        // hit, so it takes seven more taps to open the dialog again.
        if (++_clickCount % ClickToInternalTestingDialog == 0)
            Navigator.OpenInternalTestingDialog(this);
    }
}
