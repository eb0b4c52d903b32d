using System.Globalization;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Widgets;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Extentions;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IDailyChallengesAlbumPageContract;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A month of daily challenges: its cup, how much of it is done, and its days. It serves one month after the other.</summary>
public abstract class DailyChallengesAlbumPage<TPresenter, TGameData> : View, IDailyChallengesAlbumPageView<TGameData>
    where TPresenter : class, IDailyChallengesAlbumPagePresenter<TGameData>, new()
{
    private DailyChallengesDaysAdapter? _dailyChallengesDaysAdapter;
    private TPresenter? _presenter;
    private DateTime _month;

    public TextLabel DailyChallengesMonth { get; set; } = null!;

    public TextLabel MonthlyProgress { get; set; } = null!;

    public FillBar MonthlyProgressBar { get; set; } = null!;

    public ImageView CupImage { get; set; } = null!;

    public DailyChallengesCalendarWidget CalendarWidget { get; set; } = null!;

    public Color DisabledCupColor { get; set; }

    public Color EnabledCupColor { get; set; }

    /// <summary>The presenters of all months that were shown, each of which keeps what it knows.</summary>
    public Dictionary<DateTime, TPresenter> PresentersCache { get; set; } = null!;

    public IDailyChallengesAlbumPageListener<TGameData>? Listener { get; set; }

    /// <summary>The day to play, unless the month is still to come.</summary>
    public DateTime? SelectedDay =>
        Days.SelectedDay is var day && (day.Year, day.Month) == (_month.Year, _month.Month) ? day : null;

    /// <summary>While a page waits out of sight, another one may have taken over its month.</summary>
    private bool HasPresenter => _presenter?.AttachedView == this;

    /// <summary>A page gets its month before it is woken up.</summary>
    private DailyChallengesDaysAdapter Days => _dailyChallengesDaysAdapter ??= CreateDays();

    public void SetMonth(DateTime month)
    {
        if (month == _month && HasPresenter)
            return;

        ReleasePresenter();
        _month = month;
        if (!PresentersCache.TryGetValue(month, out _presenter))
            PresentersCache[month] = _presenter = new();
        _presenter.SetMonth(month);
        _presenter.AttachView(this);
    }

    public void Refresh() => _presenter?.Refresh();

    public void RequestStartGame() => _presenter?.OnRequestStartGame();

    public void SetDays(List<DailyChallengesDayViewModel> days) => Days.SetData(days);

    public void SetDateMonth(DateTime month) => DailyChallengesMonth.Text = month.ToStringMonth();

    public void SetMonthlyProgress(int completedDays, int totalDays)
    {
        MonthlyProgress.Text = string.Create(CultureInfo.InvariantCulture, $"{completedDays}/{totalDays}");
        MonthlyProgressBar.Value = (float)completedDays / totalDays;
        CupImage.Color = completedDays == totalDays ? EnabledCupColor : DisabledCupColor;
    }

    public void SetSelectedDay(DateTime day)
    {
        Days.SetSelectedDay(day);
        Listener?.OnSelectedDayChanged();
    }

    public void SetStartGameResult(TGameData result) => Listener?.OnStartGame(result);

    public void SetCupImage(string path) => CupImage.SetImage(path);

    protected override void OnDestroyView()
    {
        _month = default;
        ReleasePresenter();
        _presenter = null;
    }

    private void ReleasePresenter()
    {
        if (HasPresenter)
            _presenter!.DetachView();
    }

    private DailyChallengesDaysAdapter CreateDays()
    {
        var days = new DailyChallengesDaysAdapter(CalendarWidget.DayTemplate, CalendarWidget.DaysContainer)
        {
            OnClickListener = day => _presenter?.OnDayClick(day),
        };
        CalendarWidget.Initialize(days);
        return days;
    }
}
