using Kestrova.Core.Scenes;

namespace Kestrova.Core.Navigation;

/// <summary>Leads from screen to screen, and back.</summary>
public interface IApplicationNavigator
{
    void CloseGame();

    void GoBack();

    void ClearHistory();

    /// <returns>The screen once it has arrived, or none when it never comes.</returns>
    Task<SceneController?> OpenScene(string endpoint, Bundle? args);
}
