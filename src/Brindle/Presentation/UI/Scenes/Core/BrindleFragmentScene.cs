using Kestrova.Common.Presentation.Presenters;
using Kestrova.Core.Animations;

namespace Kestrova.Common.Presentation.UI.Scenes.Core;

/// <summary>A page inside another screen. Nobody waits until it has faded in: the old page leaves meanwhile.</summary>
public abstract class BrindleFragmentScene : BrindleScene
{
    public override TransitionOperation SceneIn(string fromScene) => base.SceneIn(fromScene).RunUnawaited();
}

/// <inheritdoc cref="BrindleFragmentScene"/>
public abstract class BrindleFragmentScene<TPresenter, TPresenterImpl> : BrindleScene<TPresenter, TPresenterImpl>
    where TPresenter : class, IPresenter
    where TPresenterImpl : TPresenter, new()
{
    public override TransitionOperation SceneIn(string fromScene) => base.SceneIn(fromScene).RunUnawaited();
}
