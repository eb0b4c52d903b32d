using Kestrova.Platform.Web;

namespace Kestrova.Core.Http;

/// <summary>Describes a request, which may change between two attempts to send it.</summary>
public interface IHttpRequest
{
    void SetHeader(string key, string value);

    void SetHeaders(IDictionary<string, string> headers);

    void SetUri(Uri uri);

    void SetMethod(HttpMethod method);

    /// <summary>Adds the fields to the form; those without a name or a value are left out.</summary>
    void SetBodyForm(IDictionary<string, object?> body);

    /// <summary>Adds the field to the form; no value removes it.</summary>
    void SetBodyField(string key, object? value);

    /// <summary>Sends that record instead of the form.</summary>
    void SetBodyJson(object? body);

    /// <summary>Makes what can be sent, once, from what is described now.</summary>
    WebRequest Create();

    Uri? GetUri();

    HttpMethod GetMethod();

    Dictionary<string, string> GetHeaders();

    Dictionary<string, object> GetBodyForm();

    object? GetBodyJson();
}

/// <summary>A request whose answer is a record of that type.</summary>
public interface IHttpRequest<T> : IHttpRequest;
