/*
 * Gathers the models of a table in one object, so that whoever holds it works on the same state.
 * Remote and Chat can be replaced when it is created; the others are fixed here.
 */
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Domain.Interactors.Game;

namespace Kestrova.Common.Presentation.Presenters.Game;

/// <summary>The models of one table. Its presenter and all event controllers share them.</summary>
public sealed class PresenterGameModel
{
    public IRemoteGameModel Remote { get; init; } = new RemoteGameModel();

    public ILocalGameModel Local { get; } = new LocalGameModel();

    public IBrindleSettingsModel Settigns { get; } = new BrindleSettingsModel();

    public IChatModel Chat { get; init; } = new ChatModel();

    /// <summary>
    /// Comes from the application's factory, so the application instance must exist before this
    /// object is created.
    /// </summary>
    public IAdsModel Ads { get; } = ICommonApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();

    public IGameHandlerModel GameHandler { get; } = new GameHandlerModel();

    public ISessionDataModel Session { get; } = new SessionDataModel();

    public IBrindleConfigModel Config { get; } = new BrindleConfigModel();

    public IFirebaseModel Firebase { get; } = new FirebaseModel();

    public IBrindlePlayerPrefsModel PlayerPrefs { get; } = new BrindlePlayerPrefsModel();
}
