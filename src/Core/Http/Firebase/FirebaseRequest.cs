/*
 * A request that also says which credentials it needs and where they go; the static class starts a
 * builder for one. The flags can be set only at creation.
 */
namespace Kestrova.Core.Http.Firebase;

/// <inheritdoc cref="IFirebaseRequest" />
public sealed class FirebaseRequest<T> : HttpRequest<T>, IFirebaseRequest<T>
{
    public bool IsReqiredGameToken { get; init; }

    public bool IsReqiredParamPlayerId { get; init; }

    public bool IsReqiredParamUserId { get; init; }

    public bool IsReqiredBodyFieldUserId { get; init; }

    public bool IsReqiredBodyFieldPlayerId { get; init; }

    /// <summary>
    /// One flag is enough. A request that only needs the user id in its query still makes the
    /// client demand a full sign-in.
    /// </summary>
    public bool IsAuthorized =>
        IsReqiredGameToken || IsReqiredParamPlayerId || IsReqiredParamUserId || IsReqiredBodyFieldUserId || IsReqiredBodyFieldPlayerId;
}

/// <summary>Begins the building of requests.</summary>
public static class FirebaseRequest
{
    public static IFirebaseRequestBuilder<T> Builder<T>(string host, string endPoint) => Builder<T>(host, endPoint, HttpMethod.GET);

    public static IFirebaseRequestBuilder<T> Builder<T>(string host, string endPoint, HttpMethod method) =>
        new FirebaseRequestBuilder<T>().SetMethod(method).SetHost(host).SetEndpoint(endPoint);
}
