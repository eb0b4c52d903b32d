/*
 * Collects awards from the daily challenges, the tournaments and the journey. AttachView
 * subscribes to the models, and OnCreateView then starts the loading, whose results arrive through
 * those subscriptions. Monthly summaries go straight to the view, while tournament and journey
 * awards are merged by event id into _eventAwardsBlocks and shown as one list. A change of user
 * loads the event awards again.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IAwardsFragmentContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Gathers what the player has won: the months' cups by year, and the prizes of tournaments and the journey by event.</summary>
public sealed class AwardsFragmentPresenter : IAwardsFragmentPresenter
{
    private readonly IDailyChallengesModel _dailyChallengesModel;
    private readonly IZandleTournamentsModel _tournamentsModel;
    private readonly IZandleInventoryModel _inventoryModel;
    private readonly IJourneyModel _journeyModel;
    private readonly INimbalAuthRepository<ZandleUser> _authRepository;
    private readonly IDailyChallengesAnnualSummaryViewModelMapper _annualSummaryMapper;
    private readonly CompositeDisposable _disposables = [];
    /// <summary>
    /// Blocks of both tournaments and the journey, one for each event id, with the latest day first
    /// after a merge.
    /// </summary>
    private List<EventAwardsBlockViewModel> _eventAwardsBlocks = [];
    private bool _isDialog;
    private IAwardsFragmentView? _view;

    public AwardsFragmentPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        var interactors = application.GetInteractorsFactory();
        _dailyChallengesModel = interactors.CreateDailyChallengesModel();
        _tournamentsModel = interactors.CreateTournamentsModel();
        _inventoryModel = interactors.CreateInventoryModel();
        _journeyModel = interactors.CreateJourneyModel();
        _authRepository = application.GetRepositoriesFactory().CreateNimbalAuthRepository();
        _annualSummaryMapper = application.GetPresentationMappersFactory().CreateDailyChallengesAnnualSummaryViewModelMapper();
    }

    public void AttachView(IAwardsFragmentView view)
    {
        _view = view;
        // Drops earlier subscriptions, so attaching again does not handle each change twice.
        _disposables.Clear();
        _disposables.Add(
            _dailyChallengesModel.Overview.Subscribe(OnOverviewChanged),
            _tournamentsModel.TournamentRewards.Subscribe(_ => MergeBlocks(GetTournamentsAwardsBlocks())),
            _journeyModel.JourneyReward.Subscribe(OnJourneyRewardChanged),
            _authRepository.OnUserChanged().Subscribe(_ => LoadEventsAwards()));
    }

    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
        // The constructor created these models for this presenter, so it disposes them once the
        // view is gone; a new screen needs a new presenter.
        _dailyChallengesModel.Dispose();
        _tournamentsModel.Dispose();
        _journeyModel.Dispose();
    }

    public void OnCreateView(AwardsPage startPage, bool isDialog)
    {
        _isDialog = isDialog;
        // None leaves the view on whatever page it already shows.
        if (startPage != AwardsPage.None)
            _view?.SetActivePage(startPage);
        _dailyChallengesModel.Initialize();
        LoadEventsAwards();
    }

    public void OnBtnCloseClick()
    {
        // As a dialog it lies over another screen and only has to close; otherwise it must open
        // the main menu itself.
        if (_isDialog)
            _view?.Close();
        else
            _view?.OpenMainMenu(new(MainMenuPage.Home));
    }

    public void OnBtnDailyAwardsClick() => _view?.OpenDailyAwards();

    public void OnBtnEventsAwardsClick() => _view?.OpenEventsAwards();

    private void LoadEventsAwards()
    {
        _tournamentsModel.LoadTournamentPlayerRewards();
        _journeyModel.LoadRewards();
    }

    private void OnOverviewChanged(List<DailyChallengesMonthlySummary>? months)
    {
        if (months is not null)
            _view?.SetSummary(_annualSummaryMapper.Map(months));
    }

    private void OnJourneyRewardChanged(JourneyReward? reward)
    {
        if (reward is null)
            return;

        // The reward's id names both the block and its single award, so the same reward arriving
        // again replaces its block instead of adding a second.
        EventAwardViewModel award = new(reward.Id, reward.Title, reward.Path, WallClock.ToPlayersTime(reward.ReceivedAt), 1);
        MergeBlocks([new(reward.Id, StringId.JourneyTitle.ToText(), [award])]);
    }

    private List<EventAwardsBlockViewModel> GetTournamentsAwardsBlocks()
    {
        var rewards = _tournamentsModel.TournamentRewards.Get();
        // The pattern covers null as well as an empty list; the empty result then leaves the
        // blocks already gathered unchanged.
        if (rewards is { Count: > 0 })
            return [.. rewards.GroupBy(static reward => reward.TournamentId).Select(CreateBlock)];

        Log.PublicInfo("AwardsFragmentPresenter.GetTournamentsAwardsBlocks: confirmed rewards are empty.");
        return [];
    }

    /// <summary>
    /// Only catalog items become awards, so a tournament that paid out nothing else yields an empty
    /// block, which MergeBlocks skips. Sorting the latest day first matters beyond display, because
    /// MergeBlocks takes the first award's date as the date of the whole event.
    /// </summary>
    private EventAwardsBlockViewModel CreateBlock(IGrouping<string, ZandleTournamentPlayerReward> rewards) => new(
        rewards.Key,
        _tournamentsModel.GetTournamentInfo(rewards.Key).Name,
        [
            .. rewards
                .Where(static reward => reward.Type == ZandleTournamentPlayerRewardType.CatalogItem)
                .GroupBy(static reward => reward.Id)
                .Select(CreateAward)
                .OrderByDescending(static award => award.ReceivedAt.Date),
        ]);

    /// <summary>The same cup won again is one award with a higher number.</summary>
    private EventAwardViewModel CreateAward(IGrouping<string, ZandleTournamentPlayerReward> rewards) => new(
        rewards.Key,
        _inventoryModel.GetCatalogItemInfo(rewards.Key).Title,
        rewards.First().Path,
        WallClock.ToPlayersTime(rewards.Max(static reward => reward.ReceivedAt)),
        rewards.Sum(static reward => reward.Amount));

    /// <summary>An event that gave nothing but lightbulbs has nothing to show here. Events of one day keep their order, lest they swap places.</summary>
    private void MergeBlocks(List<EventAwardsBlockViewModel> blocks)
    {
        // Skipping empty blocks also guarantees that Awards[0] exists when the list is sorted
        // below.
        foreach (var block in blocks.Where(static block => block.Awards.Count > 0))
        {
            // Tournaments and the journey report separately, so a known id is replaced in place
            // and other blocks stay: merging B and C into A and B gives A, the new B, and C.
            var shown = _eventAwardsBlocks.FindIndex(other => other.Id == block.Id);
            if (shown < 0)
                _eventAwardsBlocks.Add(block);
            else
                _eventAwardsBlocks[shown] = block;
        }

        if (_eventAwardsBlocks.Count == 0)
            return;

        // Only the day is compared and the sort is stable, so events won at 09:00 and 18:00 of one
        // day count as equal and stay as they were.
        _eventAwardsBlocks = [.. _eventAwardsBlocks.OrderByDescending(static block => block.Awards[0].ReceivedAt.Date)];
        _view?.SetEventsAwards(_eventAwardsBlocks);
    }
}
