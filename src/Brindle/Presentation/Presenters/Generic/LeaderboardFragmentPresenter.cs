/*
 * Connects the leaderboard screen's tabs and buttons with its view. Tab clicks ask the view to
 * navigate, and the tab is marked only once OnOpenLeaderboardPage reports which page was opened,
 * through the active page that AttachView subscribes to. So a page opened in another way is marked
 * as well.
 */
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using static Kestrova.Common.Presentation.Presenters.ILeaderboardFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Switches between the rankings.</summary>
public sealed class LeaderboardFragmentPresenter : ILeaderboardFragmentPresenter
{
    private readonly ILeaderboardFragmentOpenHandlerFunction _leaderboardFragmentOpenHandlerFunction = LeaderboardFragmentOpenHandlerFunction.Default;
    private readonly IBrindleApplicationInfoModel _applicationInfoModel = new BrindleApplicationInfoModel();
    private readonly CompositeDisposable _disposables = [];
    /// <summary>
    /// Empty until the first page is reported, and kept across DetachView, which ends only the
    /// subscription.
    /// </summary>
    private readonly DataSource<LeaderboardPage> _activePage = new();
    private ILeaderboardFragmentView? _view;

    public void AttachView(ILeaderboardFragmentView view)
    {
        // Ends the subscription of an earlier view before the new one is added.
        _disposables.Clear();
        _view = view;
        _disposables.Add(_activePage.Subscribe(view.SetActiveLeaderboardPage));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void TrackLeaderboardFragmentOpen() => _leaderboardFragmentOpenHandlerFunction.Execute();

    public void OnOpenLeaderboardPage(LeaderboardPage leaderboardPage) => _activePage.Accept(leaderboardPage);

    /// <summary>
    /// Asks for navigation only; the active page stays as it was until OnOpenLeaderboardPage is
    /// called.
    /// </summary>
    public void OpenStartLeaderboardPage() => _view?.NavigateTo(LeaderboardPage.Daily);

    public void OnBtnBackClick() => _view?.GoBack();

    public void OnBtnInfoClick() => _view?.OpenHelp(_applicationInfoModel.GetLeaderboardInfo());

    public void OnDailyLeaderboardClick() => _view?.NavigateTo(LeaderboardPage.Daily);

    public void OnMonthlyLeaderboardClick() => _view?.NavigateTo(LeaderboardPage.Monthly);

    public void OnGeneralLeaderboardClick() => _view?.NavigateTo(LeaderboardPage.General);
}
