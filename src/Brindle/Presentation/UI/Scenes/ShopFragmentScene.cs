using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's page on which the player comes by chips.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ShopFragmentScene
    : BrindleFragmentScene<IShopFragmentContract.IShopFragmentPresenter, ShopFragmentPresenter>, IShopFragmentContract.IShopFragmentView
{
    public const string Endpoint = "ShopFragment";

    public void SetJackpotGameState(MiniGameViewModel? jackpotGame) => MiniGameShopCardViewBinder.Default.Bind(_jackpotCard, jackpotGame);

    public void SetFreeChipsState(MiniGameViewModel? freeChips) => MiniGameShopCardViewBinder.Default.Bind(_freeChipsCard, freeChips);

    public void SetAdGameState(MiniGameViewModel? adGame) => MiniGameShopCardViewBinder.Default.Bind(_adGameCard, adGame);

    public void SetFetchingFreeChips(bool fetching) => _freeChipsCard.SetPlaying(fetching);

    public void SetContentState(ContentState contentState)
    {
        _loadingIndicator.SetActive(contentState == ContentState.Loading);
        _content.SetActive(contentState == ContentState.Available);
        _emptyView.SetActive(contentState == ContentState.Empty);
    }

    public void ShowGetFreeChipsError(MessageBoxDialogViewModel messageBoxInfo) => Navigator.OpenMessageBoxDialog(this, messageBoxInfo);

    public void OpenJackpotGame() => Navigator.OpenJackpot();

    public void OpenAdMiniGame() => ShopParts.PlayCards(Navigator, Presenter.LoadData);

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    void IShopFragmentContract.IShopFragmentView.GoBack() => Navigator.GoBackOrDefault();

    protected override void BindView()
    {
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _btnRetry.OnClickListener = _ => Presenter.LoadData();
        _freeChipsCard.OnClickListener = _ => Presenter.OnFreeChipsCardClick();
        _jackpotCard.OnClickListener = _ => Presenter.OnJackpotCardClick();
        _adGameCard.OnClickListener = _ => Presenter.OnAdGameCardClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.LoadData();
        Presenter.TrackShopFragmentOpen();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
