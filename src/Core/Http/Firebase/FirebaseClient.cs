/*
 * Prepares requests for the server and keeps the credentials, sign-in provider and language that
 * they need. NewCall writes the headers into the request itself and hands it, with the client's
 * interceptor, to an executor; the static Execute methods do the same through DefaultInstance. The
 * default instance also saves credentials and language in FirebaseClientParams, while clients from
 * NewClient keep their changes in memory.
 */
using Kestrova.Core.Utils;

namespace Kestrova.Core.Http.Firebase;

/// <inheritdoc />
public sealed class FirebaseClient : IFirebaseClient
{
    // A game that has ended may leave a sign-in behind that never completes.
    private static readonly PerGame<FirebaseClient> s_defaultInstance = new(static () => new(defaultInstance: true));

    private readonly bool _isDefaultInstance;
    private readonly FirebaseRequestInterceptor _interceptor;
    /// <summary>
    /// The saved language is the starting value for other clients too, not only for the default
    /// one.
    /// </summary>
    private string _language = FirebaseClientParams.Language;

    private FirebaseClient(bool defaultInstance)
    {
        _isDefaultInstance = defaultInstance;
        // One interceptor for all calls of this client, so that requests refused at the same time
        // can share one sign-in.
        _interceptor = new(this);
        Credentials = defaultInstance
            ? new(FirebaseClientParams.GameToken, FirebaseClientParams.UserId, FirebaseClientParams.PlayerId)
            : FirebaseClientCredentials.None;
    }

    /// <summary>The running game's, the only one that remembers the player.</summary>
    public static FirebaseClient DefaultInstance => s_defaultInstance.Value;

    public FirebaseClientCredentials Credentials { get; private set; }

    public IFirebaseAuthProvider? AuthProvider { get; private set; }

    public static FirebaseClient NewClient() => new(defaultInstance: false);

    /// <inheritdoc cref="IHttpRequestExecutor{T}.Execute" />
    public static Task<T?> Execute<T>(IHttpRequest<T> request) => DefaultInstance.NewCall(request).Execute();

    /// <inheritdoc cref="IHttpRequestExecutor.Execute" />
    public static Task Execute(IHttpRequest request) => DefaultInstance.NewCall(request).Execute();

    public void SetAuthProvider(IFirebaseAuthProvider authProvider) => AuthProvider = authProvider;

    public void SetCredentials(string? gameToken, string? userId, string? playerId)
    {
        // Replaces all three at once; a null clears that part. Saved nulls become "", which
        // IsValid treats as missing just the same.
        Credentials = new(gameToken, userId, playerId);
        if (!_isDefaultInstance)
            return;
        FirebaseClientParams.GameToken = gameToken ?? "";
        FirebaseClientParams.PlayerId = playerId ?? "";
        FirebaseClientParams.UserId = userId ?? "";
    }

    public void SetLanguage(string languageCode)
    {
        _language = languageCode;
        if (_isDefaultInstance)
            FirebaseClientParams.Language = languageCode;
    }

    public void Clear()
    {
        // Has to come before the language is read below: the default client then gets "en", while
        // another client gets the language still saved. The provider stays, so a new sign-in
        // remains possible.
        if (_isDefaultInstance)
            FirebaseClientParams.Clean();
        Credentials = FirebaseClientCredentials.None;
        _language = FirebaseClientParams.Language;
    }

    /// <exception cref="UnauthorizedAccessException">The request needs a player, and nobody can sign in.</exception>
    public IHttpRequestExecutor NewCall(IHttpRequest request)
    {
        ProcessRequest(request);
        return new RequestExecutor(request, _interceptor);
    }

    /// <exception cref="UnauthorizedAccessException">The request needs a player, and nobody can sign in.</exception>
    public IHttpRequestExecutor<T> NewCall<T>(IHttpRequest<T> request)
    {
        ProcessRequest(request);
        return new RequestExecutor<T>(request, _interceptor);
    }

    /// <summary>
    /// Changes the caller's request in place. One that is no IFirebaseRequest gets only the content
    /// type.
    /// </summary>
    private void ProcessRequest(IHttpRequest request)
    {
        if (request is IFirebaseRequest function)
        {
            request.SetHeader(Headers.Language, _language);
            (request.GetBodyJson() as FirebaseRequestBody)?.SetLanguage(_language);
            if (function.IsAuthorized)
            {
                // Incomplete credentials are accepted while a provider is set, because the
                // interceptor can sign in before sending. Without one the call fails here, before
                // anything is sent.
                if (!Credentials.IsValid && AuthProvider is null)
                    throw new UnauthorizedAccessException("client crendetials are null or empty.");
                // An empty token is written on purpose as a header: the interceptor reads it as
                // missing and fills it in.
                request.SetHeader(Headers.GameToken, Credentials.GameToken ?? "");
            }
        }

        request.SetHeader(Headers.ContentType, Headers.ContentTypeValue);
    }

    public static class Headers
    {
        public const string ContentType = "Content-Type";
        public const string ContentTypeValue = "application/json";
        public const string GameToken = "gameToken";
        public const string Language = "lang";
    }

    public static class Params
    {
        public const string PlayerId = "playerId";
        public const string UserId = "userId";
    }
}
