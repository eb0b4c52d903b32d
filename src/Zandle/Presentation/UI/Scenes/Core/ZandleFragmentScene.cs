using Kestrova.Common.Presentation.Presenters;
using Kestrova.Core.Animations;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Core;

/// <summary>The base of pages without a presenter: a page is there at once, while it still glides in.</summary>
public abstract class ZandleFragmentScene : ZandleScene
{
    public override TransitionOperation SceneIn(string fromScene) => base.SceneIn(fromScene).RunUnawaited();
}

/// <summary>The base of the main menu's pages: a page is there at once, while it still glides in.</summary>
public abstract class ZandleFragmentScene<TPresenter, TPresenterImpl> : ZandleScene<TPresenter, TPresenterImpl>
    where TPresenter : class, IPresenter
    where TPresenterImpl : TPresenter, new()
{
    public override TransitionOperation SceneIn(string fromScene) => base.SceneIn(fromScene).RunUnawaited();
}
