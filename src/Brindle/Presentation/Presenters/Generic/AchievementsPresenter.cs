/*
 * Ties an AchievementsLoader to a view. AttachView subscribes the view to the loader's state and
 * list, and LoadData only starts the loading, whose results arrive through those subscriptions.
 * Clicks go straight to the view and do nothing while none is attached.
 */
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using static Kestrova.Common.Presentation.Presenters.IAchievementsContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows what the player has earned: first what the device knows, then what the cloud says.</summary>
public sealed class AchievementsPresenter(IAchievementsModel achievementsModel) : IAchievementsPresenter
{
    private readonly AchievementsLoader _achievements = new(achievementsModel);
    private readonly IBrindleApplicationInfoModel _applicationInfoModel = new BrindleApplicationInfoModel();
    private readonly IAchievementsFragmentOpenHandlerFunction _achievementsFragmentOpenHandlerFunction = AchievementsFragmentOpenHandlerFunction.Default;
    private readonly CompositeDisposable _disposables = [];
    private IAchievementsView? _view;

    public AchievementsPresenter() : this(new AchievementsModel())
    {
    }

    public void AttachView(IAchievementsView view)
    {
        // Drops the subscriptions of an earlier view, which would otherwise go on receiving
        // updates after a second attach.
        _disposables.Clear();
        _view = view;
        _disposables.Add(_achievements.ContentState.Subscribe(view.SetContentState), _achievements.Achievements.Subscribe(view.SetAchievements));
    }

    public void DetachView()
    {
        // Ends the updates to the view, but does not cancel a load under way; the loader still
        // takes its result.
        _disposables.Clear();
        _view = null;
    }

    public void TrackAchievementsFragmentOpen() => _achievementsFragmentOpenHandlerFunction.Execute();

    /// <summary>
    /// Not awaited, so the caller goes on at once; a failed request is logged by the loader and
    /// shows as an empty result.
    /// </summary>
    public void LoadData() => _achievements.Load(playerId: null).Forget();

    public void OnAhievementClick(AchievementViewModel achievement) => _view?.OpenAchievementInfo(achievement);

    public void OnBtnBackClick() => _view?.GoBack();

    /// <summary>
    /// The text is fetched only when a view is there to open it.
    /// </summary>
    public void OnBtnInfoClick() => _view?.OpenInfo(_applicationInfoModel.GetAchievementsInfo());
}
