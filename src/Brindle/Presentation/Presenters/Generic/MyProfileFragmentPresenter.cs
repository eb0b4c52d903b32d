/*
 * Brings statistics, profile and league of this device's player to the profile page. LoadData
 * starts three loads that do not wait for one another; their results are mapped to view models and
 * put into data sources, to which AttachView subscribes the view. Profile and league have a
 * fallback when nothing is known, so the page can still show a player and a league. The click
 * handlers hold no state and only send the view elsewhere, which does nothing while no view is
 * attached.
 */
using Kestrova.Common.Data.Players;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using static Kestrova.Common.Presentation.Presenters.IMyProfileFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows the player himself: at once what this device knows, then what the server knows.</summary>
public sealed class MyProfileFragmentPresenter(IGameStatisticsModel gameStatisticsModel, IPlayersModel playersModel, ILeaguesModel leaguesModel)
    : IMyProfileFragmentPresenter
{
    private readonly DataSource<List<GameStatisticsViewModel>> _gameStatistics = new();
    private readonly DataSource<PlayerProfileViewModel> _playerProfile = new();
    private readonly DataSource<PlayerLeagueViewModel> _playerLeague = new();
    private readonly IMyProfileFragmentOpenHandlerFunction _myProfileFragmentOpenHandlerFunction = MyProfileFragmentOpenHandlerFunction.Default;
    private readonly BrindleApplicationInfoModel _applicationInfoModel = new();
    private readonly CompositeDisposable _disposables = [];
    private IMyProfileFragmentView? _view;

    public MyProfileFragmentPresenter() : this(new GameStatisticsModel(), new PlayersModel(), new LeaguesModel())
    {
    }

    public void AttachView(IMyProfileFragmentView view)
    {
        _view = view;
        // Ends the subscriptions of a view attached before, so that results do not go to two
        // views. The sources themselves are left alone, here and in DetachView.
        _disposables.Clear();
        _disposables.Add(
            _gameStatistics.Subscribe(view.SetGameStatistics),
            _playerProfile.Subscribe(view.SetPlayerProfile),
            _playerLeague.Subscribe(view.SetPlayerLeague));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void TrackMyProfileFragmentOpen() => _myProfileFragmentOpenHandlerFunction.Execute();

    public void LoadData()
    {
        CacheThenCloud.Load(LoadStatistics).Forget();
        CacheThenCloud.Load(LoadProfile).Forget();
        LoadLeagueOrFirstOne().Forget();
    }

    public void OnBtnBackClick() => _view?.GoBack();

    public void OnBtnInfoClick() => _view?.OpenHelp(_applicationInfoModel.GetProfileInfo());

    public void OnBtnLeaderboardClick() => _view?.OpenMainMenuPage(MainMenuPage.Leaderboard);

    public void OnBtnAchievementsClick() => _view?.OpenMainMenuPage(MainMenuPage.Achievements);

    public void OnBtnAppearanceClick() => _view?.OpenMainMenuPage(MainMenuPage.Inventory);

    public void OnLeagueCardClick() => _view?.OpenMainMenuPage(MainMenuPage.League);

    public void OnPlayerCardClick() => _view?.OpenProfileEditor();

    /// <summary>
    /// A null player id stands for the player of this device, as it does in LoadProfile.
    /// </summary>
    private async Task LoadStatistics(LoadingMode loadingMode) =>
        _gameStatistics.Accept(GameStatisticsViewModelMapper.Default.MapKnown(await gameStatisticsModel.GetGameStatistics(loadingMode, null)));

    private async Task LoadProfile(LoadingMode loadingMode)
    {
        if (await playersModel.GetPlayerProfile(loadingMode, null) is { } profile)
            _playerProfile.Accept(PlayerProfileViewModelMapper.Default.Map(profile));
        else if (loadingMode == LoadingMode.Local)
            _playerProfile.Accept(Unsigned(LocalPlayer.Current));
    }

    /// <summary>Whom this device takes the player for, until a server knows him.</summary>
    private static PlayerProfileViewModel Unsigned(LocalPlayer player) => PlayerProfileViewModelMapper.Default.Map(
        new("", "", player.Name, player.Avatar, player.Country, isMe: true, DateTime.MinValue, DateTime.MinValue, league: null));

    /// <summary>Whoever is in no league yet, as far as anybody knows, is invited to the first one.</summary>
    private async Task LoadLeagueOrFirstOne()
    {
        // The fallback has to wait for the whole load: checked earlier, it could offer the first
        // league to a player whose own league is still on its way. The null default tells a source
        // that never got a value from one that did.
        await CacheThenCloud.Load(LoadLeague);
        if (_playerLeague.GetValueOrDefault(null!) is null)
            _playerLeague.Accept(PlayerLeagueViewModelMapper.Default.Map(new(LeagueInfo.Default, LeaguePlayer.None, [])));
    }

    /// <summary>
    /// Accepts the league of either mode, so a later answer replaces an earlier one; having
    /// accepted anything at all is what keeps LoadLeagueOrFirstOne from using its fallback.
    /// </summary>
    private async Task LoadLeague(LoadingMode loadingMode)
    {
        var league = await leaguesModel.GetPlayerLeagueInfo(loadingMode);
        _playerLeague.Accept(PlayerLeagueViewModelMapper.Default.Map(league));
    }
}
