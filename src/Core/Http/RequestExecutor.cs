/*
 * Sends a request, with an optional interceptor around it, and turns an unsuccessful response into
 * an HttpException. The interceptor may first alter the request, and the response that it returns
 * afterwards replaces the one received. The generic executor takes the same path and then reads
 * the body as a record.
 */
using Kestrova.Core.Http.Extentions;

namespace Kestrova.Core.Http;

/// <inheritdoc />
public class RequestExecutor(IHttpRequest request, IHttpRequestInterceptor? interceptor = null) : IHttpRequestExecutor
{
    public virtual Task Execute() => ExecuteRequest();

    protected virtual async Task<HttpResponse> ExecuteRequest()
    {
        if (interceptor is not null)
            await interceptor.OnBeginRequest(request);

        var response = await Send();
        if (interceptor is not null)
            response = await interceptor.OnProcessingRequest(request, response);

        return response.Success ? response : throw new HttpException(response.Error, response.Code, response.Body);
    }

    /// <summary>
    /// A response that the interceptor supplies for an exception still passes through
    /// OnProcessingRequest; without an interceptor the exception reaches the caller unchanged.
    /// </summary>
    private async Task<HttpResponse> Send()
    {
        try
        {
            return await request.Send();
        }
        catch (Exception exception) when (interceptor is not null)
        {
            return await interceptor.OnProcessingError(request, HttpResponse.None, exception);
        }
    }
}

/// <inheritdoc cref="IHttpRequestExecutor{T}" />
public class RequestExecutor<T>(IHttpRequest<T> request, IHttpRequestInterceptor? interceptor = null)
    : RequestExecutor(request, interceptor), IHttpRequestExecutor<T>
{
    public new virtual async Task<T?> Execute()
    {
        var response = await ExecuteRequest();
        return response.Body.Length == 0 ? default : HttpJson.Read<T>(response.Body);
    }
}
