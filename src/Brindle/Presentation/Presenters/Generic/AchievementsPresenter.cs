using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IAchievementsContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows what the player has earned: first what the device knows, then what the cloud says.</summary>
public sealed class AchievementsPresenter(IAchievementsModel achievementsModel) : IAchievementsPresenter
{
    private readonly DataSource<List<AchievementViewModel>> _achievements = new();
    private readonly DataSource<ContentState> _contentState = new();
    private readonly IBrindleApplicationInfoModel _applicationInfoModel = new BrindleApplicationInfoModel();
    private readonly IAchievementsFragmentOpenHandlerFunction _achievementsFragmentOpenHandlerFunction = AchievementsFragmentOpenHandlerFunction.Default;
    private readonly CompositeDisposable _disposables = [];
    private IAchievementsView? _view;

    public AchievementsPresenter() : this(new AchievementsModel())
    {
    }

    public void AttachView(IAchievementsView view)
    {
        _disposables.Clear();
        _view = view;
        _disposables.Add(_contentState.Subscribe(view.SetContentState), _achievements.Subscribe(view.SetAchievements));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void TrackAchievementsFragmentOpen() => _achievementsFragmentOpenHandlerFunction.Execute();

    public async void LoadData()
    {
        await Load(LoadingMode.Local);
        await Load(LoadingMode.Remote);
    }

    public void OnAhievementClick(AchievementViewModel achievement) => _view?.OpenAchievementInfo(achievement);

    public void OnBtnBackClick() => _view?.GoBack();

    public void OnBtnInfoClick() => _view?.OpenInfo(_applicationInfoModel.GetAchievementsInfo());

    /// <summary>A pass that brings nothing leaves what is shown.</summary>
    private async Task Load(LoadingMode loadingMode)
    {
        var hasItems = _achievements.GetValueOrDefault([]).Count > 0;
        if (!hasItems)
            _contentState.Accept(ContentState.Loading);

        if (await Ask(loadingMode) is { Count: > 0 } items)
        {
            _contentState.Accept(ContentState.Available);
            _achievements.Accept(items.ConvertAll(AchievementViewModelMapper.Default.Map));
        }
        else if (!hasItems)
        {
            _contentState.Accept(ContentState.Empty);
        }
    }

    private async Task<List<PlayerInventoryItem>?> Ask(LoadingMode loadingMode)
    {
        try
        {
            return await achievementsModel.GetAchievements(loadingMode, playerId: null);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return null;
        }
    }
}
