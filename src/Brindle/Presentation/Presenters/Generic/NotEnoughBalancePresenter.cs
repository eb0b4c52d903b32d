/*
 * Offers a player short of chips two ways on: the shop, and an ad game if the model lists one.
 * Clicks are sent as events and loaded data through data sources, and AttachView ties both to the
 * view; the presenter keeps no reference to the view beyond those subscriptions, so DetachView
 * only has to clear them. Load runs per loading mode and ends in the Available state even when
 * loading fails.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.INotEnoughBalanceContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <inheritdoc cref="INotEnoughBalanceContract"/>
public sealed class NotEnoughBalancePresenter(IMiniGamesModel miniGamesModel) : INotEnoughBalancePresenter
{
    /// <summary>Holds none where the game is not on offer.</summary>
    private readonly DataSource<MiniGameViewModel?> _adMiniGame = new();
    private readonly DataSource<ContentState> _contentState = new();
    private readonly EventsSource _requestCloseDialog = new();
    private readonly EventsSource _requestOpenShop = new();
    private readonly EventsSource _requestWatchAd = new();
    private readonly CompositeDisposable _disposables = [];

    public NotEnoughBalancePresenter() : this(new MiniGamesModel())
    {
    }

    public void AttachView(INotEnoughBalanceView view)
    {
        // Clearing first keeps a click from reaching a previously attached view as well as the new
        // one.
        _disposables.Clear();
        _disposables.Add(
            _requestCloseDialog.Subscribe(view.Close),
            _requestOpenShop.Subscribe(view.OpenShop),
            _requestWatchAd.Subscribe(view.OpenAdMiniGame),
            _adMiniGame.Subscribe(game => ShowWatchAdOption(view, game)),
            _contentState.Subscribe(state => ShowContentState(view, state)));
    }

    public void DetachView() => _disposables.Clear();

    public void TrackNotEnoughBalanceDialogOpen() => NotEnoughBalanceDialogOpenHandlerFunction.Default.Execute();

    public void LoadData() => CacheThenCloud.Load(Load).Forget();

    /// <summary>
    /// The click is tracked first, then the event asks the attached view to open the shop; with
    /// nobody subscribed, only the tracking happens.
    /// </summary>
    public void OnBtnGoToShopClick()
    {
        NotEnoughBalanceDialogGoToShopClickHandlerFunction.Default.Execute();
        _requestOpenShop.Accept();
    }

    public void OnBtnWatchAdClick()
    {
        NotEnoughBalanceDialogWatchAdsClickHandlerFunction.Default.Execute();
        _requestWatchAd.Accept();
    }

    public void OnBtnCloseClick() => _requestCloseDialog.Accept();

    /// <remarks>Also when the games could not be loaded, the shop is open.</remarks>
    private async Task Load(LoadingMode loadingMode)
    {
        // The source starts without a value, hence the default. The first pass goes from None to
        // Loading to Available; a second one finds Available and skips the loader, so the options
        // stay on screen while the ad game is refreshed.
        if (_contentState.GetValueOrDefault(ContentState.None) != ContentState.Available)
            _contentState.Accept(ContentState.Loading);

        try
        {
            await miniGamesModel.LoadMiniGames(loadingMode);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }

        // Reads whatever the model holds now, also after a failed load, so games from an earlier
        // pass can still provide the ad option.
        var adGame = miniGamesModel.MiniGames().Get().Find(static game => game.Id == MiniGameId.AdGame);
        // Goes before the state, so that the ad option is already shown or hidden when the view is
        // told to show the options.
        _adMiniGame.Accept(adGame is null ? null : MiniGameViewModelMapper.Default.Map(adGame));
        _contentState.Accept(ContentState.Available);
    }

    private static void ShowWatchAdOption(INotEnoughBalanceView view, MiniGameViewModel? adMiniGame)
    {
        if (adMiniGame is null)
            view.HideWatchAdOption();
        else
            view.ShowWatchAdOption(adMiniGame);
    }

    /// <summary>
    /// Only Available and Loading change the view; any other state, such as None, leaves it as it
    /// is.
    /// </summary>
    private static void ShowContentState(INotEnoughBalanceView view, ContentState contentState)
    {
        if (contentState == ContentState.Available)
            view.ShowEarnChipsOptions();
        else if (contentState == ContentState.Loading)
            view.ShowLoader();
    }
}
