using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Switches for those who test the game, in their own language.</summary>
[SceneAttributes(Endpoint)]
public sealed class InternalTestingDialogScene
    : ZandleScene<IInternalTestingDialogContract.IInternalTestingDialogPresenter, InternalTestingDialogPresenter>,
    IInternalTestingDialogContract.IInternalTestingDialogView
{
    public const string Endpoint = "InternalTestingDialog";

    private AbstractButton _btnClose = null!;
    private SettingsSwitchItemView _switchAdsTestMode = null!;
    private SettingsSwitchItemView _switchSandboxMode = null!;
    private SettingsSwitchItemView _switchEasyMode = null!;

    public static void Register() => SceneRegistry.Register<InternalTestingDialogScene>(static scene => scene.Build());

    public void SetAdsTestModeEnabled(bool enabled) => _switchAdsTestMode.SetSelected(enabled);

    public void SetSandboxModeEnabled(bool enabled) => _switchSandboxMode.SetSelected(enabled);

    public void SetEasyModeEnabled(bool enabled) => _switchEasyMode.SetSelected(enabled);

    public void Close() => this.CloseWhenPossible();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _switchAdsTestMode.OnClickListener = _ => Presenter.OnBtnAdsTestModeClick();
        _switchSandboxMode.OnClickListener = _ => Presenter.OnBtnSandboxModeClick();
        _switchEasyMode.OnClickListener = _ => Presenter.OnBtnEasyModeClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnViewReady();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, "Internal testing");
        var rows = new SceneObject("Rows", card);
        rows.Add<ColumnLayout>();
        rows.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth, -1));
        card.Get<ColumnLayout>()!.Padding = card.Get<ColumnLayout>()!.Padding with { Left = 0, Right = 0 };
        _switchAdsTestMode = Kit.SwitchRow(rows, "Ads for every player", Icons.Video);
        _switchSandboxMode = Kit.SwitchRow(rows, "Sandbox mode", Icons.Settings);
        _switchEasyMode = Kit.SwitchRow(rows, "Easy mode", Icons.Star);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
