/*
 * Turns a request into an executor, whose Execute does the sending.
 */
namespace Kestrova.Core.Http;

/// <summary>Makes calls of requests.</summary>
public interface IHttpClient
{
    IHttpRequestExecutor NewCall(IHttpRequest request);

    IHttpRequestExecutor<T> NewCall<T>(IHttpRequest<T> request);
}
