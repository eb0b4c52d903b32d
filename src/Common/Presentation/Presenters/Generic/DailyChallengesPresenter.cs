/*
 * Runs the screen around the monthly pages. OnCreateView stores the wanted month, and OnViewReady
 * starts the model, whose overview then fills the list of months and opens the wanted one a single
 * time. The model's other events open the reward dialog and the info dialog; each is awaited, and
 * only a true answer is reported back to the model. A flag for each dialog keeps it from opening
 * twice. The view must be attached before the model is started, or its events find no handler.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IDailyChallengesContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Knows the months of the calendar, hands over the cups that wait, and explains what it is all about.</summary>
public sealed class DailyChallengesPresenter : IDailyChallengesPresenter
{
    /// <summary>
    /// Goes into the dialog's model only; the answer itself comes back through the awaited call.
    /// </summary>
    private const int DailyChallengesInfoRequestCode = 0;

    private readonly IDailyChallengesMonthlySummaryViewModelMapper _monthlySummaryViewModelMapper;
    private readonly IIllustrationViewModelMapper _illustrationViewModelMapper;
    private readonly IDailyChallengesModel _dailyChallengesModel;
    private readonly CompositeDisposable _disposables = [];
    private IDailyChallengesView? _view;
    private DateTime _requestedMonth;
    /// <summary>
    /// True once a month was opened for the current request; OnCreateView resets it.
    /// </summary>
    private bool _requestedMonthWasSet;
    private bool _isInfoOpening;
    private bool _areRewardsOpening;

    public DailyChallengesPresenter()
    {
        // The application instance must exist before this presenter is constructed.
        var application = ICommonApplication.Impl.Instance!;
        var mappers = application.GetPresentationMappersFactory();
        _monthlySummaryViewModelMapper = mappers.CreateDailyChallengesMonthlySummaryViewModelMapper();
        _illustrationViewModelMapper = mappers.CreateIllustrationViewModelMapper();
        _dailyChallengesModel = application.GetInteractorsFactory().CreateDailyChallengesModel();
    }

    public void AttachView(IDailyChallengesView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(
            _dailyChallengesModel.Overview.Subscribe(OnOverviewChanged),
            _dailyChallengesModel.OnInitialized.Subscribe(OnInitialized),
            _dailyChallengesModel.OnRequestShowDailyChallengesInfo.Subscribe(OnRequestShowDailyChallengesInfo));
    }

    public void DetachView()
    {
        _disposables.Clear();
        // The model is created in the constructor and not again in AttachView, so detaching ends
        // it for this presenter.
        _dailyChallengesModel.Dispose();
        _view = null;
    }

    /// <summary>
    /// Resetting the flag lets the next overview that has months move the player to the requested
    /// one.
    /// </summary>
    public void OnCreateView(DateTime requestedMonth) => (_requestedMonth, _requestedMonthWasSet) = (requestedMonth, false);

    public void OnViewReady()
    {
        _dailyChallengesModel.LogDailyChallengesOpen();
        _dailyChallengesModel.Initialize();
    }

    public void OnBtnPreviousMonthClick() => _view?.OpenPreviousMonth();

    public void OnBtnNextMonthClick() => _view?.OpenNextMonth();

    public void OnBtnPlayClick() => _view?.RequestStartGame();

    public void OnBtnInfoClick() => _dailyChallengesModel.RequestShowDailyChallengesInfo();

    /// <summary>
    /// Runs the model's start again without logging another opening of the screen.
    /// </summary>
    public void OnDayChanged() => _dailyChallengesModel.Initialize();

    private void OnOverviewChanged(List<DailyChallengesMonthlySummary>? overview)
    {
        // An empty overview returns before the flag is set, so the requested month still waits for
        // the first one with content.
        if (_view is null || overview is null or [])
            return;

        _view.SetDailyChallenges(overview.ConvertAll(static month => month.Id));
        // Later overviews renew the list but leave the player on the month they have turned to.
        if (_requestedMonthWasSet)
            return;

        // A month that the calendar does not have would leave the player in its oldest one.
        var index = overview.FindIndex(month => (month.Id.Year, month.Id.Month) == (_requestedMonth.Year, _requestedMonth.Month));
        // Set before OpenMonth, so that an overview arriving during that call does not open a
        // month again. If the request is not among 12 months, index 11 is opened.
        _requestedMonthWasSet = true;
        _view.OpenMonth(index >= 0 ? index : overview.Count - 1);
    }

    /// <summary>A player who leaves before the cups are on the screen finds them waiting the next time.</summary>
    private async void OnInitialized(OnDailyChallengesInitializedEventArgs months)
    {
        // The model may be initialized again while the dialog is open, for example by
        // OnDayChanged; the flag then keeps a second dialog away.
        if (_view is null || _areRewardsOpening || months.MonthsToReward.Count == 0)
            return;

        _areRewardsOpening = true;
        try
        {
            // The rewards are taken only after a true answer, and the flag stays up until
            // TakeRewards has finished, so the same cups are not offered meanwhile.
            if (await _view.OpenDailyChallengesMonthlyRewardDialog(months.MonthsToReward.ConvertAll(_monthlySummaryViewModelMapper.Map)))
                await _dailyChallengesModel.TakeRewards(months.MonthsToReward);
        }
        catch (Exception exception)
        {
            // Nobody awaits an async void method, so an exception has to be caught here or it
            // would escape unhandled.
            Log.Error(exception);
        }
        finally
        {
            _areRewardsOpening = false;
        }
    }

    private async void OnRequestShowDailyChallengesInfo(List<Illustration> illustrations)
    {
        // Further requests are dropped, not queued, while the dialog is open.
        if (_view is null || _isInfoOpening)
            return;

        _isInfoOpening = true;
        try
        {
            var pages = illustrations.ConvertAll(_illustrationViewModelMapper.Map);
            // Only a true answer is confirmed to the model as shown.
            if (await _view.OpenInfoDialog(new IllustrationsDialogViewModel.Builder(pages, DailyChallengesInfoRequestCode).Create()))
                _dailyChallengesModel.ConfirmDailyChallengesInfoShown();
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
        finally
        {
            _isInfoOpening = false;
        }
    }
}
