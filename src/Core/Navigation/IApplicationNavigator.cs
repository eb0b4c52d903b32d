namespace Kestrova.Core.Navigation;

/// <summary>Leads from screen to screen, and back.</summary>
public interface IApplicationNavigator
{
    void CloseGame();

    void GoBack();

    void ClearHistory();

    void OpenScene(string endpoint, Bundle? args);
}
