/*
 * Describes the request that trades a passport for an authorization answer.
 */
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>Signing in.</summary>
public interface IAuthApi
{
    IHttpRequest<AuthorizationResponse> Authorize(object form);
}
