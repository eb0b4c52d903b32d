using System.Collections;

namespace Kestrova.Core.Actions;

/// <summary>A piece of presentation work that takes time.</summary>
public interface IAction
{
    IEnumerator Execute();

    /// <summary>Abandons the work; called when it is cancelled while running.</summary>
    void Clear();
}
