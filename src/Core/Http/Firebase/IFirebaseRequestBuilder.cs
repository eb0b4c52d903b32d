namespace Kestrova.Core.Http.Firebase;

/// <summary>Puts a request to a function together.</summary>
public interface IFirebaseRequestBuilder<T>
{
    IFirebaseRequestBuilder<T> SetRequiredGameToken(bool isRequired);

    IFirebaseRequestBuilder<T> SetReqiredParamPlayerId(bool isRequired);

    IFirebaseRequestBuilder<T> SetReqiredParamUserId(bool isRequired);

    IFirebaseRequestBuilder<T> SetReqiredBodyFieldUserId(bool isRequired);

    IFirebaseRequestBuilder<T> SetReqiredBodyFieldPlayerId(bool isRequired);

    IFirebaseRequestBuilder<T> SetHost(string baseUrl);

    IFirebaseRequestBuilder<T> SetEndpoint(string? endpoint);

    /// <summary>Adds arguments to the address; those without a value are left out.</summary>
    IFirebaseRequestBuilder<T> SetParameters(IDictionary<string, object?> parameters);

    /// <summary>Adds an argument to the address; no value removes it.</summary>
    IFirebaseRequestBuilder<T> SetParameter(string key, object? value);

    IFirebaseRequestBuilder<T> SetHeader(string key, string value);

    IFirebaseRequestBuilder<T> SetMethod(HttpMethod method);

    IFirebaseRequestBuilder<T> SetBodyField(string key, object? value);

    IFirebaseRequestBuilder<T> SetBodyForm(IDictionary<string, object?> body);

    IFirebaseRequestBuilder<T> SetBodyJson(object? body);

    /// <exception cref="UriFormatException">The host is no absolute address.</exception>
    IHttpRequest<T> Build();
}
