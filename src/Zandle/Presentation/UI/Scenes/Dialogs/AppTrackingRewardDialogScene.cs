/*
 * Shows the size of the reward and reports the tap on the claim button. The scene grants nothing
 * itself: the presenter hears OnButtonClaimClick and can end the dialog through Close. It is
 * attached on creation and detached on exit.
 */
using System.Globalization;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>A few hints as thanks for allowing tracking.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AppTrackingRewardDialogScene
    : ZandleScene<IAppTrackingRewardDialogContract.IAppTrackingRewardDialogPresenter, AppTrackingRewardDialogPresenter>, IAppTrackingRewardDialogContract.IAppTrackingRewardDialogView
{
    public const string Endpoint = "AppTrackingRewardDialog";

    /// <summary>
    /// The plus sign is a fixed part of the text, so 3 shows as +3 and 0 as +0.
    /// </summary>
    public void SetAmount(int amount) => _amount.Text = string.Create(CultureInfo.CurrentCulture, $"+{amount}");

    public void Close() => CloseScene();

    protected override void BindView() => _btnClaim.OnClickListener = _ => Presenter.OnButtonClaimClick();

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
