using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Offers the small games: free chips, the jackpot and the cards.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MiniGamesDialogScene
    : BrindleScene<IMiniGamesDialogContract.IMiniGamesDialogPresenter, MiniGamesDialogPresenter>, IMiniGamesDialogContract.IMiniGamesDialogView
{
    public const string Endpoint = "MiniGamesDialog";

    public void SetJackpotGameState(MiniGameViewModel? jackpotGame) => MiniGameShopCardViewBinder.Default.Bind(_jackpotCard, jackpotGame);

    public void SetFreeChipsState(MiniGameViewModel? freeChips) => MiniGameShopCardViewBinder.Default.Bind(_freeChipsCard, freeChips);

    public void SetAdGameState(MiniGameViewModel? adGame) => MiniGameShopCardViewBinder.Default.Bind(_adGameCard, adGame);

    public void SetFetchingFreeChips(bool fetching) => _freeChipsCard.SetPlaying(fetching);

    public void SetContentState(ContentState contentState)
    {
        _loader.SetVisible(contentState == ContentState.Loading);
        _content.SetActive(contentState == ContentState.Available);
        _emptyView.SetActive(contentState == ContentState.Empty);
    }

    public void ShowGetFreeChipsError(MessageBoxDialogViewModel messageBoxInfo) => Navigator.OpenMessageBoxDialog(this, messageBoxInfo);

    public void OpenJackpotGame() => Navigator.OpenJackpot();

    public void OpenAdMiniGame() => ShopParts.PlayCards(Navigator, Presenter.LoadData);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _dimTouch.OnTouchListener = _ => Presenter.OnBtnCloseClick();
        _btnRetry.OnClickListener = _ => Presenter.LoadData();
        _adGameCard.OnClickListener = _ => Presenter.OnAdGameCardClick();
        _jackpotCard.OnClickListener = _ => Presenter.OnJackpotCardClick();
        _freeChipsCard.OnClickListener = _ => Presenter.OnFreeChipsCardClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.LoadData();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
