/*
 * Links the hints page to its presenter: the presenter sets the offer and its balance, a click on
 * the offer goes to it, and so does the result of the ad dialog. When lightbulbs are received, the
 * page plays the sound and the animation and sends them flying. The presenter holds the view from
 * OnCreateScene until OnExitScene.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

/// <summary>The main menu's page of hints, where an ad is worth some lightbulbs.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ShopFragmentScene
    : ZandleFragmentScene<IShopFragmentContract.IShopFragmentPresenter, ShopFragmentPresenter>, IShopFragmentContract.IShopFragmentView
{
    public const string Endpoint = "ShopFragment";

    public void SetVisibleFreeLightbulbs(bool visible) => _freeLightbulbs.SetVisible(visible);

    public void SetFreeLightbulbsBalance(int balance) => _freeLightbulbs.SetBalance(balance);

    /// <summary>
    /// The flight starts at the gift's centre in world space, because it is drawn on the parent's
    /// object; without a parent it falls back to this page.
    /// </summary>
    public void ShowReceivedLightbulbs(int count)
    {
        GetAudio()?.PlayWinSfx();
        _received.Play();

        // The tab that they fly to lies on the menu, above this page.
        CollectedHintsView.Fly((Node.ParentNode?.Controller ?? this).Object, _gift.Transform.WorldRect.Center, count, static () => { });
    }

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void OpenAdDialog(AdDialogViewModel adDialog) => Navigator.OpenAdDialog(this, adDialog);

    protected override void BindView() => _freeLightbulbs.OnClickListener = _ => Presenter.OnFreeLightbulbsClick();

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // Attached first, so that the presenter has a view by the time OnCreateView runs.
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnAdDialogResult(AdDialogResult result) => Presenter.OnAdDialogResult(result);

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
