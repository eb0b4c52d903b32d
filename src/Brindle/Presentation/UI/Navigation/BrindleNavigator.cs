using Kestrova.Core.Navigation;
using Kestrova.Core.Utils;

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
    private static readonly PerGame<BrindleNavigator> s_instance = new(static () => new());

    private BrindleNavigator()
    {
    }

    public static IBrindleNavigator Instance => s_instance.Value;

    public IApplicationNavigator BaseNavigator => this;

    public int GetHistoryLength() => BackStackEntriesCount;
}
