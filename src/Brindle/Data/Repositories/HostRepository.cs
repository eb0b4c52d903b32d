using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>A server on this machine needs no network, so only an answer tells.</remarks>
public sealed class HostRepository : IHostRepository
{
    public async Task<bool> GetHostReachability()
    {
        try
        {
            await FirebaseClient.Execute(BrindleCloudServices.Host.CheckHostReachability());
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return false;
        }
    }
}
