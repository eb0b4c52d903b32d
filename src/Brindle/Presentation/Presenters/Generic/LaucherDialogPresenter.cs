/*
 * Runs the start of the application while its dialog is open. AttachView subscribes to the model's
 * progress, which a mapper turns into what the view shows, and to its completion; OnViewReady then
 * starts the work. When the model reports completion, the music starts and the view opens the next
 * screen.
 */
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Flow;
using static Kestrova.Common.Presentation.Presenters.ILauncherDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Starts the game, shows how far that has come, and leads to the main menu or to the room that the player was invited to.</summary>
public sealed class LaucherDialogPresenter : ILaucherDialogPresenter
{
    private readonly IInitializationProgressMapper _initializationProgressMapper;
    private readonly IBrindleAppInitializationModel _initializationModel;
    private readonly CompositeDisposable _disposables = new();
    private ILauncherDialogView? _view;

    public LaucherDialogPresenter()
    {
        // ICommonApplication.Impl.Instance must be set before this presenter is built, as the
        // mapper and the model's factories both come from it.
        var application = ICommonApplication.Impl.Instance!;
        _initializationProgressMapper = application.GetPresentationMappersFactory().CreateInitializationProgressMapper();
        _initializationModel = new BrindleAppInitializationModel(
            application.GetRepositoriesFactory(), application.GetFunctionsFactory());
    }

    public void AttachView(ILauncherDialogView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(_initializationModel.InitializationState()
            .Subscribe(state => _view?.SetInitializationProgess(_initializationProgressMapper.Map(state))));
        _disposables.Add(_initializationModel.OnApplicationInitialized().Subscribe(OnApplicationInitialized));
    }

    public void DetachView()
    {
        _initializationModel.Dispose();
        _disposables.Clear();
        _view = null;
    }

    public void OnViewReady() => _initializationModel.InitializeApplication();

    /// <summary>
    /// A null or empty room id means no invitation and opens the home page; an id such as r7 opens
    /// the lobby of r7.
    /// </summary>
    private void OnApplicationInitialized(string inviteRoomId)
    {
        _view?.PlayBackgroundMusic();
        if (string.IsNullOrEmpty(inviteRoomId))
            _view?.OpenMainMenu(MainMenuPage.Home);
        else
            _view?.OpenLobby(inviteRoomId);
    }
}
