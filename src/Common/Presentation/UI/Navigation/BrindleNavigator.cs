using Kestrova.Core.Navigation;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Navigation;

/// <summary>Leads through the tile game. The shared dialogs know it too.</summary>
public interface IBrindleNavigator : IApplicationNavigator
{
    /// <summary>How many screens lie behind the present one.</summary>
    int GetHistoryLength();
}

/// <inheritdoc cref="IBrindleNavigator"/>
public sealed class BrindleNavigator : ApplicationNavigator, IBrindleNavigator
{
    private static readonly Lock s_syncRoot = new();
    private static BrindleNavigator? s_instance;

    private BrindleNavigator()
    {
    }

    public static IBrindleNavigator Instance
    {
        get
        {
            lock (s_syncRoot)
                return s_instance?.Manager == SceneManager.Instance ? s_instance : s_instance = new();
        }
    }

    public IApplicationNavigator BaseNavigator => this;

    public int GetHistoryLength() => BackStackEntriesCount;
}
