/*
 * Describes the sign-in request. It uses Post without requiring a game token, because signing in
 * is what yields the token.
 */
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IAuthApi" />
public sealed class AuthApi(IHostProvider hostProvider) : CloudService(hostProvider), IAuthApi
{
    public const string Endpoint = "/createUser";

    public IHttpRequest<AuthorizationResponse> Authorize(object form) =>
        Post<AuthorizationResponse>(Endpoint, form).Build();
}
