/*
 * Collects the address, method, headers and body of a request and turns them into a WebRequest on
 * demand. The setters only store, and Create reads the state as it stands, so a request can be
 * altered and created again for another attempt. A JSON record, while set, takes the place of the
 * form fields, which stay stored. The getters for headers and form hand out new dictionaries, so
 * adding or removing entries there leaves the request as it is.
 */
using System.Globalization;
using System.Text;
using System.Web;
using Kestrova.Core.Http.Extentions;
using Kestrova.Platform.Web;

namespace Kestrova.Core.Http;

/// <inheritdoc />
public class HttpRequest<T> : IHttpRequest<T>
{
    private readonly EngineHttpMethodMapper _engineHttpMethodMapper = new();
    private readonly Dictionary<string, string> _headers = [];
    private readonly Dictionary<string, object> _bodyForm = [];
    private HttpMethod _httpMethod;
    private object? _bodyJson;
    private Uri? _uri;

    public HttpRequest()
    {
    }

    public HttpRequest(Uri uri, HttpMethod httpMethod) => (_uri, _httpMethod) = (uri, httpMethod);

    public void SetHeader(string key, string value) => _headers[key] = value;

    public void SetHeaders(IDictionary<string, string> headers)
    {
        foreach (var (key, value) in headers)
            _headers[key] = value;
    }

    public void SetUri(Uri uri) => _uri = uri;

    public void SetMethod(HttpMethod method) => _httpMethod = method;

    public void SetBodyForm(IDictionary<string, object?> body)
    {
        foreach (var (key, value) in body)
        {
            // A null is skipped here, so unlike in SetBodyField an earlier value of the same key
            // stays.
            if (key.Length > 0 && value is not null)
                _bodyForm[key] = value;
        }
    }

    public void SetBodyField(string key, object? value)
    {
        if (value is null)
            _bodyForm.Remove(key);
        else
            _bodyForm[key] = value;
    }

    public void SetBodyJson(object? body) => _bodyJson = body;

    public WebRequest Create()
    {
        var body = CreateBodyData();
        var request = new WebRequest(_uri ?? throw new InvalidOperationException("The request has no address."), _engineHttpMethodMapper.Map(_httpMethod));
        if (body.Length > 0)
            request.SetBody(body);
        foreach (var (key, value) in _headers)
            request.SetHeader(key, value);
        return request;
    }

    public Uri? GetUri() => _uri;

    public HttpMethod GetMethod() => _httpMethod;

    public Dictionary<string, string> GetHeaders() => new(_headers);

    public Dictionary<string, object> GetBodyForm() => new(_bodyForm);

    public object? GetBodyJson() => _bodyJson;

    /// <summary>
    /// A form with a = 1 and b = "x y" becomes a=1&amp;b=x+y; an empty form gives no bytes, and
    /// Create then sets no body.
    /// </summary>
    private byte[] CreateBodyData() => Encoding.UTF8.GetBytes(_bodyJson is null
        ? string.Join('&', _bodyForm.Select(field => $"{HttpUtility.UrlEncode(field.Key)}={FieldText(field.Value)}"))
        : JsonExtensions.ReplaceEmptyStringValuesWithNull(HttpJson.Write(_bodyJson)));

    /// <summary>
    /// Bytes are encoded as they are, since converting them to text would give only the type's
    /// name; the invariant culture keeps 1.5 from turning into 1,5.
    /// </summary>
    private static string? FieldText(object value) =>
        value is byte[] data ? HttpUtility.UrlEncode(data) : HttpUtility.UrlEncode(Convert.ToString(value, CultureInfo.InvariantCulture));
}
