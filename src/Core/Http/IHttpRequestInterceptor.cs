namespace Kestrova.Core.Http;

/// <summary>Has a say in every request before it is sent and after it is answered.</summary>
public interface IHttpRequestInterceptor
{
    /// <summary>May still change the request.</summary>
    Task OnBeginRequest(IHttpRequest request);

    /// <returns>The response to go on with.</returns>
    Task<HttpResponse> OnProcessingRequest(IHttpRequest origin, HttpResponse response);

    /// <returns>The response to go on with in spite of the exception, or a failure.</returns>
    Task<HttpResponse> OnProcessingError(IHttpRequest origin, HttpResponse response, Exception exception);
}
