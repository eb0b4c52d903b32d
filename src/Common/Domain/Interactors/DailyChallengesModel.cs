/*
 * Loads the monthly summaries of the daily challenges, first locally and then remotely, and
 * announces them when both steps are over. Initialize starts a load and subscribes to player
 * changes, each of which starts another. Overview changes after each step that succeeds,
 * OnInitialized follows at the end, and then the info pages are offered if they have not been
 * shown.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class DailyChallengesModel(
    IDailyChallengesRepository dailyChallengesRepository,
    IDailyChallengesPlayerPrefsRepository dailyChallengesPlayerPrefsRepository,
    ILogDailyChallengesOpenFunction logDailyChallengesOpenFunction,
    IGetDailyChallengesInfoFunction getDailyChallengesInfoFunction) : IDailyChallengesModel
{
    private readonly BehaviorProperty<List<DailyChallengesMonthlySummary>?> _overview = new(null);
    private readonly EventsSource<OnDailyChallengesInitializedEventArgs> _initializeEmitter = new();
    private readonly EventsSource<List<Illustration>> _dailyChallengesInfoEmitter = new();
    private IDisposable? _playerChanges;
    /// <summary>
    /// The number of the newest load. Each load keeps its own and compares after waiting: if load 2
    /// starts while load 1 still waits, the answer to load 1 is dropped.
    /// </summary>
    private int _lastLoad;
    private bool _hasOfferedInfo;

    public IProperty<List<DailyChallengesMonthlySummary>?> Overview => _overview;

    public ISource<OnDailyChallengesInitializedEventArgs> OnInitialized => _initializeEmitter;

    public ISource<List<Illustration>> OnRequestShowDailyChallengesInfo => _dailyChallengesInfoEmitter;

    public void Initialize()
    {
        // A repeated Initialize keeps the one subscription but does start a new load.
        _playerChanges ??= dailyChallengesRepository.OnPlayerChanged().Subscribe(() => LoadEverywhere().Forget());
        LoadEverywhere().Forget();
    }

    /// <summary>
    /// Goes through the months one after another. A month whose reward is refused or throws is left
    /// out and the next is still tried, so the result keeps the given order and may be empty.
    /// </summary>
    public async Task<List<DailyChallengesMonthlySummary>> TakeRewards(IEnumerable<DailyChallengesMonthlySummary> months)
    {
        List<DailyChallengesMonthlySummary> rewarded = [];
        foreach (var month in months)
        {
            if (await TakeReward(month))
                rewarded.Add(month);
        }

        return rewarded;
    }

    public void LogDailyChallengesOpen() => logDailyChallengesOpenFunction.Execute();

    public void RequestShowDailyChallengesInfo() => _dailyChallengesInfoEmitter.Accept(getDailyChallengesInfoFunction.Execute());

    /// <summary>
    /// The stored flag is set on confirmation and not on the request, so pages that were offered
    /// but not confirmed are offered again by a later instance.
    /// </summary>
    public void ConfirmDailyChallengesInfoShown() => dailyChallengesPlayerPrefsRepository.DailyChallengesInfoShowed = true;

    public void Dispose() => _playerChanges?.Dispose();

    private async Task LoadEverywhere()
    {
        var load = ++_lastLoad;
        await Load(load, LoadingMode.Local);
        await Load(load, LoadingMode.Remote);
        // Load catches its failures, so a failed remote step still arrives here with the local
        // months. Null means that no step has delivered anything yet, and then there is nothing to
        // announce.
        if (load != _lastLoad || _overview.Get() is not { } months)
            return;

        _initializeEmitter.Accept(new(months, [.. months.Where(static month => month.IsRewardAvailable)]));
        OfferInfo();
    }

    /// <summary>An answer that comes after the next load has begun may be about another player.</summary>
    private async Task Load(int load, LoadingMode loadingMode)
    {
        try
        {
            var months = await dailyChallengesRepository.GetDailyChallengesOverview(loadingMode);
            if (load == _lastLoad)
                _overview.Set(months);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private async Task<bool> TakeReward(DailyChallengesMonthlySummary month)
    {
        try
        {
            return await dailyChallengesRepository.TakeDailyChallengesReward(month.Id) == OperationResult.Success;
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return false;
        }
    }

    /// <summary>Once a visit: the months may load again while the pages are still opening.</summary>
    private void OfferInfo()
    {
        if (_hasOfferedInfo || dailyChallengesPlayerPrefsRepository.DailyChallengesInfoShowed)
            return;

        _hasOfferedInfo = true;
        RequestShowDailyChallengesInfo();
    }
}
