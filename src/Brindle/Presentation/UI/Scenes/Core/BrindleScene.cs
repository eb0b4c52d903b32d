/*
 * Provides two bases for the game's screens, one plain and one with a presenter, which both offer
 * the shared BrindleNavigator and a GoBack that subclasses can override.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Navigation;

namespace Kestrova.Common.Presentation.UI.Scenes.Core;

/// <summary>The base of the tile game's screens that show nothing but themselves.</summary>
public abstract class BrindleScene : AppSceneController
{
    public IBrindleNavigator Navigator { get; private set; } = null!;

    public virtual void GoBack() => Navigator.GoBack();

    protected override void OnCreateScene()
    {
        // Set before the base call, so that whatever runs inside it, and the rest of a subclass's
        // OnCreateScene, finds a navigator instead of null.
        Navigator = BrindleNavigator.Instance;
        base.OnCreateScene();
    }
}

/// <summary>The base of the tile game's screens.</summary>
public abstract class BrindleScene<TPresenter, TPresenterImpl> : AppSceneController<TPresenter, TPresenterImpl>
    where TPresenter : class, IPresenter
    where TPresenterImpl : TPresenter, new()
{
    public IBrindleNavigator Navigator { get; private set; } = null!;

    public virtual void GoBack() => Navigator.GoBack();

    protected override void OnCreateScene()
    {
        Navigator = BrindleNavigator.Instance;
        base.OnCreateScene();
    }
}
