using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>Whether the server is there.</summary>
public interface IHostApi
{
    IHttpRequest CheckHostReachability();
}
