/*
 * Describes a health check built without Post or Call, so it sets no body and requires no game
 * token.
 */
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IHostApi" />
public sealed class HostApi(IHostProvider hostProvider) : CloudService(hostProvider), IHostApi
{
    public const string Endpoint = "/healthCheck";

    public IHttpRequest CheckHostReachability() =>
        FirebaseRequest.Builder<string>(Host, Endpoint).Build();
}
