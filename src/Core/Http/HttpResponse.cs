using Kestrova.Platform.Web;

namespace Kestrova.Core.Http;

/// <summary>What came back from a request.</summary>
public sealed class HttpResponse(string origin, bool success, string error, string body, long code)
{
    public HttpResponse(WebRequest request)
        : this(request.Address.AbsoluteUri, request.Error.Length == 0, request.Error, request.Text, request.Code)
    {
    }

    public static HttpResponse None => new("", false, "", "", 0) { IsNone = true };

    /// <summary>The address that was asked.</summary>
    public string Origin { get; } = origin;

    public bool Success { get; } = success;

    /// <summary>The HTTP status; 0 when no answer came.</summary>
    public long Code { get; } = code;

    public string Error { get; } = error;

    public string Body { get; } = body;

    public bool IsNone { get; private init; }
}
