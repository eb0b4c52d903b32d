/*
 * Fills a profile dialog for one player, either this device's user or another, and decides which
 * sections and buttons are visible. OnCreateView settles whose profile it is and starts two loads,
 * one for the user and one for the inventory, each asking the local source before the remote one.
 * The answers pass through the mappers to the view, and what may be needed again is kept in
 * fields. The subscription made in AttachView swaps the player when the signed-in user changes.
 * These paths share _userId: a load's answer counts only while it belongs to that id.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IProfileDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Shows what this device knows of a player at once, and what the cloud knows when it answers.</summary>
public sealed class ProfileDialogPresenter : IProfileDialogPresenter
{
    private const string AdPlacement = "interstitial_game_start";

    private readonly IZandleConfigRepository _configRepository;
    private readonly IZandleGameRepository _gameRepository;
    private readonly IAdsModel _adsModel;
    private readonly IZandleUsersModel _usersModel;
    private readonly IZandleInventoryModel _inventoryModel;
    private readonly IUserViewModelMapper _userViewModelMapper;
    private readonly IEventAwardViewModelMapper _eventAwardViewModelMapper;
    private readonly IUserStatisticsViewModelMapper _userStatisticsViewModelMapper;
    private readonly CompositeDisposable _disposables = [];
    private List<EventAwardViewModel> _dailyChallengesAwards = [];
    private List<EventAwardViewModel> _eventsAwards = [];
    private string _userId = string.Empty;
    private ZandleUser? _user;
    private bool _isMyUser;
    private IProfileDialogView? _view;

    public ProfileDialogPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        var (repositories, interactors, mappers) =
            (application.GetRepositoriesFactory(), application.GetInteractorsFactory(), application.GetPresentationMappersFactory());
        _configRepository = repositories.CreateConfigRepository();
        _gameRepository = repositories.CreateZandleGameRepository();
        _adsModel = interactors.CreateAdsModel();
        _usersModel = interactors.CreateUsersModel();
        _inventoryModel = interactors.CreateInventoryModel();
        _userViewModelMapper = mappers.CreateUserViewModelMapper();
        _eventAwardViewModelMapper = mappers.CreateEventAwardViewModelMapper();
        _userStatisticsViewModelMapper = mappers.CreateUserStatisticsViewModelMapper();
    }

    public void AttachView(IProfileDialogView view)
    {
        _view = view;
        // Clearing first keeps a second attach from leaving two subscriptions, which would handle
        // one user change twice.
        _disposables.Clear();
        _disposables.Add(_usersModel.MyUser.Subscribe(OnMyUserChanged));
    }

    public void DetachView()
    {
        // Loads are not cancelled here. One that ends later still updates the fields, but with the
        // view null its calls to the view are skipped.
        _view = null;
        _disposables.Clear();
        _usersModel.Dispose();
    }

    public void OnCreateView(string? userId)
    {
        var clientId = _configRepository.GetClientUserId();
        _userId = string.IsNullOrEmpty(userId) ? clientId : userId;
        // With the client id "a", a null, empty or "a" argument gives the player's own profile,
        // and "b" gives somebody else's.
        _isMyUser = _userId == clientId;
        // Gives the dialog a definite state before any answer: with no awards yet the start button
        // shows, and the awards section shows on the player's own profile alone.
        ValidateUiElements();
        // Neither load is awaited, so user data and awards may arrive in either order.
        LoadUser(_userId).Forget();
        LoadUserInventoryItems(_userId).Forget();
        _usersModel.Initialize();
    }

    public void OnButtonCloseClick() => _view?.Close();

    public void OnButtonSettingsClick() => _view?.OpenSettings(new(SettingsPage.Account, closeGameAvailable: false));

    public void OnButtonAwardsClick() => _view?.OpenAwardsDialog(AwardsPage.Daily);

    public void OnButtonStartGameClick()
    {
        // The view gets an ad value in both cases, so having no ad to show is None and not null.
        var ad = _adsModel.IsAdAvailableForUser(AdType.Interstitial, AdPlacement)
            ? new InterstitialAdViewModel(AdPlacement)
            : InterstitialAdViewModel.None;
        _view?.OpenGame(new(LoadGameSave(), DailyChallengeGameProperties.None, null), ad);
    }

    public void OnLanguageChanged()
    {
        // The user is mapped anew from the kept entity, while the award models are handed over as
        // they were built. Before the first user arrives _user is null and SetUserData returns at
        // once.
        SetUserData(_user);
        _view?.SetDailyChallengesAwards(_dailyChallengesAwards);
        _view?.SetEventsAwards(_eventsAwards);
        ValidateUiElements();
    }

    private async Task LoadUser(string userId)
    {
        foreach (var mode in (LoadingMode[])[LoadingMode.Local, LoadingMode.Remote])
        {
            var user = await _usersModel.GetUser(mode, userId);
            // OnMyUserChanged may replace _userId during the await. If the load began for "a" and
            // the id is now "b", the answer is dropped and not shown over the new player's data.
            if (userId == _userId)
                SetUserData(user);
        }
    }

    private async Task LoadUserInventoryItems(string userId)
    {
        foreach (var mode in (LoadingMode[])[LoadingMode.Local, LoadingMode.Remote])
        {
            var items = await _inventoryModel.GetPlayerInventoryItems(mode, userId);
            if (userId == _userId)
                SetUserAwards(items);
        }
    }

    /// <summary>Read when it is wanted: whoever signs in from here goes on with a game of their own.</summary>
    private GameSave? LoadGameSave()
    {
        try
        {
            return _gameRepository.GetGameSave();
        }
        catch (Exception exception)
        {
            // A save that cannot be read counts as none: the game still opens, with null in its
            // place.
            Log.Warning(exception);
            return null;
        }
    }

    /// <summary>The player may be another one now, whose awards take the place of the former's.</summary>
    private void OnMyUserChanged(ZandleUser? user)
    {
        // Somebody else's profile must not follow the signed-in user, and a null user leaves the
        // last one on show.
        if (!_isMyUser || user is null)
            return;

        // Set before the new load starts, so that answers for the former id no longer match. The
        // award lists have to be emptied here as well, because the award setters ignore empty
        // results and would leave the former player's awards in place.
        _userId = user.Id;
        SetUserData(user);
        (_dailyChallengesAwards, _eventsAwards) = ([], []);
        _view?.SetDailyChallengesAwards(_dailyChallengesAwards);
        _view?.SetEventsAwards(_eventsAwards);
        ValidateUiElements();
        LoadUserInventoryItems(user.Id).Forget();
    }

    private void SetUserData(ZandleUser? user)
    {
        // A null answer is skipped, so a remote miss does not wipe what the local source has
        // shown.
        if (user is null)
            return;

        _user = user;
        _view?.SetUser(_userViewModelMapper.Map(user));
        _view?.SetUserStatistics(_userStatisticsViewModelMapper.Map(user));
    }

    private void SetUserAwards(List<ZandleInventoryItem> items)
    {
        // A lookup yields an empty sequence for a missing key, so both indexers below work even
        // when one kind of award is absent.
        var awards = items.Where(static item => item.CatalogItem.Class == ZandleCatalogItemClass.Achievements)
            .ToLookup(static item => item.CatalogItem.Family == ZandleCatalogItemFamily.DailyChallenges);
        SetDailyChallengesAwards(awards[true]);
        SetEventsAwards(awards[false]);
        ValidateUiElements();
    }

    private void SetDailyChallengesAwards(IEnumerable<ZandleInventoryItem> items)
    {
        // An empty result changes neither field nor view, so awards found locally survive an empty
        // remote answer.
        if (CreateAwards(items) is not { Count: > 0 } awards)
            return;

        _dailyChallengesAwards = awards;
        _view?.SetDailyChallengesAwards(awards);
    }

    private void SetEventsAwards(IEnumerable<ZandleInventoryItem> items)
    {
        if (CreateAwards(items) is not { Count: > 0 } awards)
            return;

        _eventsAwards = awards;
        _view?.SetEventsAwards(awards);
    }

    /// <summary>The latest first.</summary>
    private List<EventAwardViewModel> CreateAwards(IEnumerable<ZandleInventoryItem> items) =>
        [.. items.OrderByDescending(static item => item.UpdatedAt.Date).Select(_eventAwardViewModelMapper.Map)];

    /// <summary>Cups of the months are shown only while there is nothing rarer.</summary>
    private void ValidateUiElements()
    {
        // Event awards win over daily ones: with 2 and 3 of them the events alone show, with 0 and
        // 3 the daily ones do. With none at all, the player's own profile keeps the section but
        // loses the awards button.
        var hasEventsAwards = _eventsAwards.Count > 0;
        var hasAwards = hasEventsAwards || _dailyChallengesAwards.Count > 0;
        _view?.SetTitle((_isMyUser ? StringId.MyProfileTitle : StringId.ProfileTitle).ToText());
        _view?.SetVisibleEventsAwards(hasEventsAwards);
        _view?.SetVisibleDailyChallengesAwards(hasAwards && !hasEventsAwards);
        _view?.SetVisibleAwardsSection(hasAwards || _isMyUser);
        _view?.SetVisibleAwardsButton(hasAwards && _isMyUser);
        _view?.SetVisibleSettingsButton(_isMyUser);
        _view?.SetVisibleStartGameButton(!hasAwards);
    }
}
