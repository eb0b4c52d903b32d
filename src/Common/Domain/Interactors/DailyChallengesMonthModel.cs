/*
 * Holds one month of daily challenges and publishes its days, its summary and the selected day.
 * Initialize sets the month and shows its days without results; LoadData then asks for summary and
 * results, locally before remotely, and each set of results rebuilds the days. SelectDay and
 * StartGame accept only available days of that list, and a derived class supplies the game's
 * properties through CreateGameProperties.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
/// <remarks>Each game tells what it needs to know of a day.</remarks>
public abstract class DailyChallengesMonthModel<TDCGameProperties>(IDailyChallengesRepository dailyChallengesRepository)
    : IDailyChallengesMonthModel<TDCGameProperties>
{
    private readonly BehaviorProperty<DateTime?> _month = new(null);
    private readonly BehaviorProperty<DailyChallengesMonthlySummary?> _summary = new(null);
    private readonly BehaviorProperty<List<DailyChallengeDay>> _days = new([]);
    private readonly BehaviorProperty<DateTime?> _selectedDay = new(null);
    private readonly EventsSource<StartDailyChallengeGameEventArgs<TDCGameProperties>> _startGameSuccessEmitter = new();
    /// <summary>
    /// The player's own choice, kept apart from _selectedDay, which ChooseDay may also fill. It
    /// survives a rebuild of the days; a pick from another month matches no day and has no effect
    /// there.
    /// </summary>
    private DateTime? _pickedDay;
    private int _lastLoad;

    public IProperty<DateTime?> Month => _month;

    public IProperty<DailyChallengesMonthlySummary?> Summary => _summary;

    public IProperty<List<DailyChallengeDay>> Days => _days;

    public IProperty<DateTime?> SelectedDay => _selectedDay;

    public ISource<StartDailyChallengeGameEventArgs<TDCGameProperties>> OnStartGameSuccess => _startGameSuccessEmitter;

    public void Initialize(DateTime month)
    {
        // Counts as a new load although it asks for nothing; otherwise a late answer for the
        // previous month would replace the days set below.
        _lastLoad++;
        _month.Set(month);
        SetDays(month, []);
    }

    public void LoadData()
    {
        // Does nothing until Initialize has set a month.
        if (_month.Get() is { } month)
            LoadEverywhere(month).Forget();
    }

    public void SelectDay(DateTime day)
    {
        if (FindPlayableDay(day) is not { } playable)
            return;

        _pickedDay = playable.Id;
        _selectedDay.Set(playable.Id);
    }

    public void StartGame(DateTime day)
    {
        if (FindPlayableDay(day) is { } playable)
            _startGameSuccessEmitter.Accept(new(playable, CreateGameProperties(playable)));
        else
            Log.PublicWarning("IDailyChallengesMonthModel.StartGame: selectedGameData is null or is not available");
    }

    protected abstract TDCGameProperties CreateGameProperties(DailyChallengeDay dailyChallengeDay);

    /// <summary>
    /// Ids lie at midnight, so the time of day is cut off first: the 3rd at 14:30 finds the 3rd.
    /// Null for a day that is still to come or belongs to another month.
    /// </summary>
    private DailyChallengeDay? FindPlayableDay(DateTime day) =>
        _days.Get().Find(known => known.IsAvailable && known.Id == day.Date);

    private async Task LoadEverywhere(DateTime month)
    {
        var load = ++_lastLoad;
        await Load(LoadingMode.Local);
        await Load(LoadingMode.Remote);
        // Once more: the days that came from the cloud may have been counted after the summary was read.
        await LoadSummary(LoadingMode.Local);

        Task Load(LoadingMode loadingMode) => Task.WhenAll(LoadSummary(loadingMode), LoadDays(loadingMode));

        Task LoadSummary(LoadingMode loadingMode) => Show(
            load, () => dailyChallengesRepository.GetDailyChallengesMonthlySummary(month, loadingMode), _summary.Set);

        Task LoadDays(LoadingMode loadingMode) => Show(
            load, () => dailyChallengesRepository.GetDailyChallengesResults(month, loadingMode), results => SetDays(month, results));
    }

    /// <summary>An answer that comes after the next load has begun may be about another month or player.</summary>
    private async Task Show<T>(int load, Func<Task<T>> ask, Action<T> show)
    {
        try
        {
            var answer = await ask();
            if (load == _lastLoad)
                show(answer);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void SetDays(DateTime month, List<DailyChallengeResult> results)
    {
        // The player's own clock: a day begins when it begins where they are.
        var now = WallClock.Now;
        // Today is available from midnight on: on 10 April at 08:00 the list has 30 days, of which
        // 1 to 10 are available.
        List<DailyChallengeDay> days =
        [
            .. from number in Enumerable.Range(1, DateTime.DaysInMonth(month.Year, month.Month))
               let id = new DateTime(month.Year, month.Month, number)
               select new DailyChallengeDay(id, available: id <= now) { Result = results.Find(result => result.Id == id) },
        ];

        // Set before the days, so that whoever hears of the new list finds a selection that fits
        // it. In a month still to come no day is available, and today's date stands in.
        _selectedDay.Set(ChooseDay(days) ?? now.Date);
        _days.Set(days);
    }

    /// <summary>
    /// The player's pick comes first, then the latest available day not completed, then the latest
    /// available one. With days 1 to 10 available and 9 and 10 completed, that is day 8; with all
    /// completed, day 10. A day without a result counts as not completed.
    /// </summary>
    private DateTime? ChooseDay(List<DailyChallengeDay> days)
    {
        var playable = days.FindAll(static day => day.IsAvailable);
        var chosen = playable.Find(day => day.Id == _pickedDay)
            ?? playable.FindLast(static day => day.Result is not { IsCompleted: true })
            ?? playable.LastOrDefault();
        return chosen?.Id;
    }
}
