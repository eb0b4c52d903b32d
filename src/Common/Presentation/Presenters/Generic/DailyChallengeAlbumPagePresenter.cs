/*
 * Drives the page of one month between the month model and the view. AttachView subscribes to the
 * model, SetMonth and Refresh make it load, and what it publishes comes back through the private
 * handlers, which map it for the view. Clicks go only to the model, so a picked day is marked once
 * the model publishes it. A started game reaches the view through GetStartGameData, which the
 * deriving class supplies.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IDailyChallengesAlbumPageContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows one month and starts its picked day. Each game says what it needs to open that day's game.</summary>
public abstract class DailyChallengeAlbumPagePresenter<TGameData, TDCGameProperties>(
    IDailyChallengesMonthModel<TDCGameProperties> model,
    IDailyChallengesDayViewModelMapper dayMapper,
    IDailyChallengesPrizeImagePathMapper prizeImagePathMapper) : IDailyChallengesAlbumPagePresenter<TGameData>
{
    private const int MillisecondsBetweenRedraws = 60;

    private readonly CompositeDisposable _disposables = [];

    public IDailyChallengesAlbumPageView<TGameData>? AttachedView { get; private set; }

    public void AttachView(IDailyChallengesAlbumPageView<TGameData> view)
    {
        // Set before subscribing, so that a value delivered during Subscribe already finds the
        // view.
        AttachedView = view;
        // Attaching again without a detach must not leave two sets of handlers running.
        _disposables.Clear();
        _disposables.Add(
            model.Month.Subscribe(OnMonthChanged),
            model.Summary.Subscribe(OnMonthlySummaryChanged),
            model.SelectedDay.Subscribe(OnSelectedDayChanged),
            model.Days.Filter(static days => days.Count > 0).Debounce(MillisecondsBetweenRedraws, emitAsap: true).Subscribe(OnDaysChanged),
            model.OnStartGameSuccess.Subscribe(OnStartGameSuccess));
    }

    public void DetachView()
    {
        _disposables.Clear();
        AttachedView = null;
    }

    public void SetMonth(DateTime month)
    {
        // An equal date loads nothing; Refresh is the way to load the current month again.
        if (model.Month.Get() == month)
            Log.PublicInfo("Requested the same month");
        else
            model.Initialize(month);
    }

    public void Refresh() => model.LoadData();

    public void OnDayClick(DailyChallengesDayViewModel day)
    {
        // Locked days and the day already selected are ignored.
        if (day.IsAvailable && day.Id != model.SelectedDay.Get())
            model.SelectDay(day.Id);
    }

    /// <summary>
    /// With no day selected the model receives DateTime.MinValue.
    /// </summary>
    public void OnRequestStartGame() => model.StartGame(model.SelectedDay.Get() ?? DateTime.MinValue);

    protected abstract TGameData GetStartGameData(StartDailyChallengeGameEventArgs<TDCGameProperties> start);

    private void OnMonthChanged(DateTime? month)
    {
        if (month is { } date)
            AttachedView?.SetDateMonth(date);
    }

    private void OnMonthlySummaryChanged(DailyChallengesMonthlySummary? summary)
    {
        var month = model.Month.Get() ?? DateTime.MinValue;
        // Without a usable total the calendar decides: February 2024 gives 29, and a month not yet
        // set falls back to January of year 1, so 31.
        var total = summary is { TotalDays: > 0 } ? summary.TotalDays : DateTime.DaysInMonth(month.Year, month.Month);
        AttachedView?.SetMonthlyProgress(summary?.DaysCompleted ?? 0, total);
        // Without a summary the cup's picture stays as it was.
        if (summary is not null)
            AttachedView?.SetCupImage(prizeImagePathMapper.Map(summary.Prize.Id, summary.Prize.Path));
    }

    private void OnSelectedDayChanged(DateTime? day)
    {
        if (day is { } date)
            AttachedView?.SetSelectedDay(date);
    }

    private void OnDaysChanged(List<DailyChallengeDay> days) => AttachedView?.SetDays(days.ConvertAll(dayMapper.Map));

    private void OnStartGameSuccess(StartDailyChallengeGameEventArgs<TDCGameProperties> start) =>
        AttachedView?.SetStartGameResult(GetStartGameData(start));
}
