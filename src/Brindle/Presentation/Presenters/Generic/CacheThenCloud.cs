using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows at once what this device knows, then what the server knows.</summary>
internal static class CacheThenCloud
{
    /// <summary>Completes after both. The server is asked also when the cache fails, and nobody waits for an answer that never comes.</summary>
    public static async Task Load(Func<LoadingMode, Task> load)
    {
        foreach (var loadingMode in (LoadingMode[])[LoadingMode.Local, LoadingMode.Remote])
        {
            try
            {
                await load(loadingMode);
            }
            catch (Exception exception)
            {
                Log.Warning(exception);
            }
        }
    }
}
