namespace Kestrova.Core.Http.Extentions;

/// <summary>Sends what a request describes.</summary>
public static class HttpRequestExtensions
{
    /// <summary>One attempt. No answer is a response as well.</summary>
    public static async Task<HttpResponse> Send(this IHttpRequest request)
    {
        using var attempt = request.Create();
        await attempt.Send();
        return new(attempt);
    }
}
