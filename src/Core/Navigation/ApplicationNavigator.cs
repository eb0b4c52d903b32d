using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Core.Navigation;

/// <summary>Opens root screens and remembers the ones before. Pages and dialogs have no place in its history.</summary>
public class ApplicationNavigator : IApplicationNavigator
{
    private readonly SceneManager _sceneManager = SceneManager.Instance;
    private readonly Stack<NavigationHistoryItem> _backStack = [];
    private NavigationHistoryItem? _current;

    public SceneManager Manager => _sceneManager;

    public int BackStackEntriesCount => _backStack.Count;

    public void CloseGame() => GameHost.Current?.Quit();

    /// <summary>Shows the previous screen as it was opened. While another screen comes, nothing happens.</summary>
    public void GoBack()
    {
        if (_backStack.TryPeek(out var previous))
            Show(previous, () => (_current, _) = (previous, _backStack.TryPop(out _)));
    }

    public void ClearHistory() => _backStack.Clear();

    /// <summary>Shows a screen; one that is already open is given the new arguments. While another screen comes, nothing happens.</summary>
    public Task<SceneController?> OpenScene(string endpoint, Bundle? args) => Show(new(endpoint, args), () => AddToBackStack(endpoint, args));

    private void AddToBackStack(string endpoint, Bundle? args)
    {
        if (_current is not null)
            _backStack.Push(_current);

        _current = new(endpoint, args);
    }

    /// <summary>Records the step only when it can be taken, and before the screen hears of it.</summary>
    private Task<SceneController?> Show(NavigationHistoryItem screen, Action record)
    {
        var request = OpenSceneParams.CreateParams(screen.Endpoint).SetSceneArgs(screen.Args).Create();
        if (!_sceneManager.CanReplaceSceneArgs(screen.Endpoint))
            return _sceneManager.RequestScene(request, record);

        record();
        _sceneManager.ReplaceSceneArgs(screen.Endpoint, screen.Args);
        return Task.FromResult(_sceneManager.FindNodeInHierarchy(node => node.Endpoint == screen.Endpoint)?.Controller);
    }
}
