/*
 * Shows the best players and the player's own place, and opens profiles from either. AttachView
 * subscribes to the board and to changes of user, and OnCreateView logs the visit and initialises
 * the model. Boards do not come back from these calls; they arrive in OnLeaderboardChanged, which
 * maps and shows each one. A change of user merely initialises the model again, so the new board
 * takes the same path.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.ILeaderboardContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Shows the ranking that this device knows, then the one of the cloud, and again when somebody else signs in.</summary>
public sealed class LeaderboardPresenter : ILeaderboardPresenter
{
    private readonly IZandleLeaderboardModel _leaderboardModel;
    private readonly INimbalAuthRepository<ZandleUser> _authRepository;
    private readonly ILeaderboardUserViewModelMapper _leaderboardUserViewModelMapper;
    private readonly ILogLeaderboardOpenFunction _logLeaderboardOpenFunction;
    private readonly CompositeDisposable _disposables = [];
    private ILeaderboardView? _view;

    public LeaderboardPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _leaderboardModel = application.GetInteractorsFactory().CreateNimbalLeaderboardModel();
        _authRepository = application.GetRepositoriesFactory().CreateNimbalAuthRepository();
        _leaderboardUserViewModelMapper = application.GetPresentationMappersFactory().CreateLeaderboardUserViewModelMapper();
        _logLeaderboardOpenFunction = application.GetFunctionsFactory().CreateLogLeaderboardOpenFunction();
    }

    public void AttachView(ILeaderboardView view)
    {
        _view = view;
        _disposables.Clear();
        // The user delivered by the event is ignored: it only signals that the board must be
        // loaded again.
        _disposables.Add(
            _leaderboardModel.Leaderboard.Subscribe(OnLeaderboardChanged),
            _authRepository.OnUserChanged().Subscribe(_ => _leaderboardModel.Initialize()));
    }

    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
    }

    /// <summary>
    /// Must follow AttachView, since the board reaches the view only through the subscription made
    /// there.
    /// </summary>
    public void OnCreateView()
    {
        _logLeaderboardOpenFunction.Execute();
        _leaderboardModel.Initialize();
    }

    public void OnBtnCloseClick() => _view?.Close();

    /// <summary>
    /// The two pages are built at each click, so their texts are looked up anew each time. No
    /// handler in this presenter waits for a result, so the request code of 0 tells nothing apart.
    /// </summary>
    public void OnBtnInfoClick()
    {
        List<IllustrationViewModel> pages =
        [
            new("Cups/d7_cup_13_highpoly", StringId.LeaderboardTutorialTitle1.ToText(), StringId.LeaderboardTutorialMessage1.ToText()),
            new("Cups/d7_cup_14_highpoly", StringId.LeaderboardTutorialTitle2.ToText(), StringId.LeaderboardTutorialMessage2.ToText()),
        ];
        _view?.OpenIllustrationsDialog(new IllustrationsDialogViewModel.Builder(pages, requestCode: 0).Create());
    }

    public void OnMyUserClick() => _view?.OpenProfileDialog(new(string.Empty));

    /// <summary>
    /// Opens the profile by the id in the clicked row, without checking whether that row is the
    /// player's own.
    /// </summary>
    public void OnLeaderboardItemClick(LeaderboardUserViewModel data) => _view?.OpenProfileDialog(new(data.User.Id));

    /// <summary>
    /// May run several times during one visit, once for each board published, and each run sends
    /// the whole list again. A null board leaves what is already shown.
    /// </summary>
    private void OnLeaderboardChanged(NimbalLeaderboard<ZandleUser, int>? board)
    {
        if (board is null)
            return;

        _view?.SetBestPlayers(board.MyUser.User.Id, board.BestPlayers.ConvertAll(_leaderboardUserViewModelMapper.Map));
        // The player's own entry is sent even if it is among the best players; the flag tells the
        // view which case it is.
        _view?.SetMyUser(_leaderboardUserViewModelMapper.Map(board.MyUser), board.IsMyUserInBestPlayers);
    }
}
