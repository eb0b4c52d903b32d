namespace Kestrova.Core.Http;

/// <summary>A request was refused, or never answered.</summary>
public class HttpException(string message, long code, string response) : Exception(message)
{
    /// <summary>The HTTP status; 0 when no answer came.</summary>
    public long Code { get; } = code;

    /// <summary>The body of the answer.</summary>
    public string Response { get; } = response;
}
