/*
 * Collects the parts of a request through chained calls and turns them into a FirebaseRequest in
 * Build. Setters may come in any order, and for a single value the last call wins. Nothing is
 * checked until Build, where the address is put together.
 */
using Kestrova.Core.Extentions;

namespace Kestrova.Core.Http.Firebase;

/// <inheritdoc />
public sealed class FirebaseRequestBuilder<T> : IFirebaseRequestBuilder<T>
{
    /// <summary>
    /// Never holds a null, as both parameter setters filter it out; the body fields below may hold
    /// one.
    /// </summary>
    private readonly Dictionary<string, object> _parametersDictionary = [];
    private readonly Dictionary<string, object?> _bodyDictionary = [];
    private readonly Dictionary<string, string> _headers = [];
    /// <summary>
    /// Stays at the enum's zero value until SetMethod is called, which FirebaseRequest.Builder does
    /// at the start.
    /// </summary>
    private HttpMethod _httpMethod;
    private object? _bodyJson;
    private bool _isRequiredGameToken;
    private bool _isRequiredParamPlayerId;
    private bool _isRequiredParamUserId;
    private bool _isRequiredBodyFieldUserId;
    private bool _isRequiredBodyFieldPlayerId;
    private string _host = "";
    private string? _endpoint;

    public IFirebaseRequestBuilder<T> SetRequiredGameToken(bool isRequired) => With(() => _isRequiredGameToken = isRequired);

    public IFirebaseRequestBuilder<T> SetReqiredParamPlayerId(bool isRequired) => With(() => _isRequiredParamPlayerId = isRequired);

    public IFirebaseRequestBuilder<T> SetReqiredParamUserId(bool isRequired) => With(() => _isRequiredParamUserId = isRequired);

    public IFirebaseRequestBuilder<T> SetReqiredBodyFieldUserId(bool isRequired) => With(() => _isRequiredBodyFieldUserId = isRequired);

    public IFirebaseRequestBuilder<T> SetReqiredBodyFieldPlayerId(bool isRequired) => With(() => _isRequiredBodyFieldPlayerId = isRequired);

    /// <summary>
    /// Joined with the endpoint as plain text, so one of them has to bring the slash: "api" and
    /// "users" would become "apiusers".
    /// </summary>
    public IFirebaseRequestBuilder<T> SetHost(string baseUrl) => With(() => _host = baseUrl);

    public IFirebaseRequestBuilder<T> SetEndpoint(string? endpoint) => With(() => _endpoint = endpoint);

    /// <summary>
    /// Adds to the parameters set before. A null is skipped and leaves an earlier value: after a =
    /// 1, passing a = null here keeps 1.
    /// </summary>
    public IFirebaseRequestBuilder<T> SetParameters(IDictionary<string, object?> parameters)
    {
        foreach (var (key, value) in parameters)
        {
            if (value is not null)
                _parametersDictionary[key] = value;
        }

        return this;
    }

    /// <summary>
    /// Unlike in SetParameters, a null takes the parameter out: after a = 1, passing null leaves no
    /// a in the query.
    /// </summary>
    public IFirebaseRequestBuilder<T> SetParameter(string key, object? value)
    {
        if (value is null)
            _parametersDictionary.Remove(key);
        else
            _parametersDictionary[key] = value;
        return this;
    }

    public IFirebaseRequestBuilder<T> SetHeader(string key, string value) => With(() => _headers[key] = value);

    public IFirebaseRequestBuilder<T> SetMethod(HttpMethod method) => With(() => _httpMethod = method);

    /// <summary>
    /// A null is stored as the field's value and does not remove the field.
    /// </summary>
    public IFirebaseRequestBuilder<T> SetBodyField(string key, object? value) => With(() => _bodyDictionary[key] = value);

    /// <summary>
    /// Merges into the earlier fields; only those with the same key are replaced.
    /// </summary>
    public IFirebaseRequestBuilder<T> SetBodyForm(IDictionary<string, object?> body)
    {
        foreach (var (key, value) in body)
            _bodyDictionary[key] = value;
        return this;
    }

    public IFirebaseRequestBuilder<T> SetBodyJson(object? body) => With(() => _bodyJson = body);

    public IHttpRequest<T> Build()
    {
        var request = new FirebaseRequest<T>
        {
            IsReqiredGameToken = _isRequiredGameToken,
            IsReqiredParamPlayerId = _isRequiredParamPlayerId,
            IsReqiredParamUserId = _isRequiredParamUserId,
            IsReqiredBodyFieldUserId = _isRequiredBodyFieldUserId,
            IsReqiredBodyFieldPlayerId = _isRequiredBodyFieldPlayerId,
        };
        request.SetMethod(_httpMethod);
        // A null endpoint counts as empty. Arguments already in the endpoint are kept unless a
        // parameter has the same name: "?a=1" with a = 2 gives a=2. A malformed address throws
        // here, not in the setters.
        request.SetUri((_host + _endpoint).AddParameters(_parametersDictionary));
        request.SetBodyForm(_bodyDictionary);
        request.SetBodyJson(_bodyJson);
        request.SetHeaders(_headers);
        return request;
    }

    /// <summary>
    /// Runs the assignment at once, not in Build, and returns the builder for the next call in the
    /// chain.
    /// </summary>
    private FirebaseRequestBuilder<T> With(Action set)
    {
        set();
        return this;
    }
}
