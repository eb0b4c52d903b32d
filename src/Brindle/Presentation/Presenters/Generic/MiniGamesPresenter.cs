/*
 * Keeps a view in step with the mini-games model: AttachView subscribes it to the content state,
 * to the flag of a running free chips request, and to the list of games. LoadData makes the model
 * load and moves the content state along, while the games themselves reach the view through the
 * subscription. Taps on the ad game and jackpot cards only open a screen; the free chips card
 * plays at once through the model.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows when each small game can be played and what it pays, hands out the free chips and leads to the others.</summary>
public abstract class MiniGamesPresenter<TView>(IMiniGamesModel miniGamesModel) : IMiniGamesPresenter<TView> where TView : class, IMiniGamesView
{
    private readonly BehaviorProperty<ContentState> _contentState = new(ContentState.None);
    private readonly BehaviorProperty<bool> _fetchingFreeChips = new(false);
    private readonly CompositeDisposable _disposables = [];

    protected TView? View { get; private set; }

    public virtual void AttachView(TView view)
    {
        View = view;
        // Drops what an earlier view had subscribed, so attaching again does not report twice.
        // View is set before subscribing because ShowMiniGames reaches the view through it.
        _disposables.Clear();
        _disposables.Add(
            _contentState.Subscribe(view.SetContentState),
            _fetchingFreeChips.Subscribe(view.SetFetchingFreeChips),
            miniGamesModel.MiniGames().Subscribe(ShowMiniGames));
    }

    public virtual void DetachView()
    {
        _disposables.Clear();
        View = null;
    }

    public async void LoadData()
    {
        // Games already shown are not covered by a loader on a reload. A first load goes None,
        // Loading, then Available with two games or Empty with none; once Available, a later empty
        // answer changes nothing.
        if (_contentState.Get() != ContentState.Available)
            _contentState.Set(ContentState.Loading);
        await CacheThenCloud.Load(LoadMiniGames);
        if (_contentState.Get() != ContentState.Available)
            _contentState.Set(ContentState.Empty);
    }

    public async void OnFreeChipsCardClick()
    {
        if (_fetchingFreeChips.Get())
        {
            Log.Info("Already fetching free chips");
            return;
        }

        // Set before the await, so that a second tap during the request ends at the check above.
        _fetchingFreeChips.Set(true);
        var result = await miniGamesModel.Play(MiniGameId.FreeChips, CurrencyId.None, prizeId: null);
        _fetchingFreeChips.Set(false);
        if (result.Result == OperationResult.ServerError)
        {
            View?.ShowGetFreeChipsError(MessageBoxDialogViewModel.CreateNegative(
                StringId.FreeChipsErrorTitle.ToText(), StringId.FreeChipsErrorMessage.ToText(), StringId.OkButton.ToText(), int.MinValue));
        }
    }

    public void OnAdGameCardClick() => View?.OpenAdMiniGame();

    public void OnJackpotCardClick() => View?.OpenJackpotGame();

    private async Task LoadMiniGames(LoadingMode loadingMode)
    {
        await miniGamesModel.LoadMiniGames(loadingMode);
        if (miniGamesModel.MiniGames().Get().Count > 0)
            _contentState.Set(ContentState.Available);
    }

    private void ShowMiniGames(List<MiniGame> games)
    {
        View?.SetJackpotGameState(Find(games, MiniGameId.Jackpot));
        View?.SetFreeChipsState(Find(games, MiniGameId.FreeChips));
        View?.SetAdGameState(Find(games, MiniGameId.AdGame));
    }

    private static MiniGameViewModel? Find(List<MiniGame> games, MiniGameId id) =>
        games.Find(game => game.Id == id) is { } game ? MiniGameViewModelMapper.Default.Map(game) : null;
}
