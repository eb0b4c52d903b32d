/*
 * Puts credentials into requests before they are sent and retries those that the server refuses.
 * OnBeginRequest fills in what is missing and signs in if the client has no valid credentials.
 * OnProcessingRequest answers a 401 with one retry, and 429 or 500 with several at growing
 * intervals. Both ways lead through Authorize, where requests share the sign-in that is running in
 * _authorizationTask, and its result is stored in the client.
 */
using Kestrova.Core.Extentions;
using Kestrova.Core.Http.Extentions;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Headers = Kestrova.Core.Http.Firebase.FirebaseClient.Headers;
using Params = Kestrova.Core.Http.Firebase.FirebaseClient.Params;

namespace Kestrova.Core.Http.Firebase;

/// <inheritdoc />
public sealed class FirebaseRequestInterceptor(IFirebaseClient client) : IFirebaseRequestInterceptor
{
    /// <summary>
    /// Counts the repeats after the first answer, not all attempts. With the waits below, a GET
    /// gives up after 1 + 4 = 5 seconds of waiting, other methods after 1 + 4 + 9 = 14.
    /// </summary>
    public const int HttpGetRequestRetriesCount = 2;
    public const int HttpPostRequestRetriesCount = 3;

    /// <summary>
    /// The latest sign-in, running or finished; only a running one is shared.
    /// </summary>
    private Task<FirebaseClientCredentials>? _authorizationTask;

    /// <summary>
    /// A request that already has what it needs goes out untouched. If a sign-in is needed and
    /// fails, the exception leaves this method.
    /// </summary>
    public async Task OnBeginRequest(IHttpRequest request)
    {
        if (request is IFirebaseRequest function && IsMissedCredentials(function))
            ApplyCredentials(function, client.Credentials.IsValid ? client.Credentials : await Authorize(invalidateCredentials: false));
    }

    /// <summary>
    /// The 401 is handled first, because the retry with new credentials may itself end in 429 or
    /// 500, which the second step then takes up.
    /// </summary>
    public async Task<HttpResponse> OnProcessingRequest(IHttpRequest origin, HttpResponse response) =>
        origin is IFirebaseRequest request
            ? await ProcessServerFallbackErrors(request, await ProcessAuthError(request, response))
            : response;

    /// <summary>
    /// Only a failed authorisation is turned back into the response at hand. Other exceptions are
    /// passed on as a failed task, so that they appear when the caller awaits it.
    /// </summary>
    public Task<HttpResponse> OnProcessingError(IHttpRequest origin, HttpResponse response, Exception exception)
    {
        if (exception is not UnauthorizedAccessException)
            return Task.FromException<HttpResponse>(exception);
        Log.Warning(exception);
        return Task.FromResult(response);
    }

    private static bool IsMissedCredentials(IFirebaseRequest request)
    {
        if (!request.IsAuthorized)
            return false;

        var body = request.GetBodyJson();
        var form = request.GetBodyForm();
        var query = request.GetUri().Args();
        // Looks only in the form dictionary. An id inside a FirebaseRequestForm or
        // FirebaseRequestBody is not seen, so such a request counts as lacking it and is filled in
        // again.
        var lacksField = (request.IsReqiredBodyFieldPlayerId && IsEmpty(form.GetValueOrDefault(Params.PlayerId)))
            || (request.IsReqiredBodyFieldUserId && IsEmpty(form.GetValueOrDefault(Params.UserId)));
        // Only logs. The request goes on, and ApplyCredentials puts the id into the form fields,
        // not into this body.
        if (lacksField && body is not (null or FirebaseRequestForm or FirebaseRequestBody))
            Log.Error($"request must use FirebaseRequestForm or FirebaseRequestBody: {request.GetUri()}");

        // A FirebaseRequestBody carries a token of its own, which the header says nothing about,
        // so it counts as missing and both are written.
        return lacksField
            || (request.IsReqiredGameToken && (body is FirebaseRequestBody || IsEmpty(request.GetHeaders().GetValueOrDefault(Headers.GameToken))))
            || (request.IsReqiredParamPlayerId && IsEmpty(query.GetValueOrDefault(Params.PlayerId)))
            || (request.IsReqiredParamUserId && IsEmpty(query.GetValueOrDefault(Params.UserId)));
    }

    private static bool IsEmpty(object? value) => string.IsNullOrEmpty(value?.ToString());

    /// <summary>
    /// Overwrites values that are already there, so the same method serves the first sending and a
    /// retry with a newer token. Only what the request's flags ask for is written.
    /// </summary>
    private static void ApplyCredentials(IFirebaseRequest request, FirebaseClientCredentials credentials)
    {
        var body = request.GetBodyJson();
        if (request.IsReqiredGameToken)
        {
            request.SetHeader(Headers.GameToken, credentials.GameToken!);
            if (body is FirebaseRequestForm form)
                form.GameToken = credentials.GameToken;
            (body as FirebaseRequestBody)?.SetGameToken(credentials.GameToken);
        }

        if (request.IsReqiredBodyFieldPlayerId)
        {
            // The id has one place out of three: the typed form, the envelope, or the form fields
            // when the body is neither.
            if (body is FirebaseRequestForm form)
                form.PlayerId = credentials.PlayerId;
            else if (body is FirebaseRequestBody envelope)
                envelope.SetPlayerId(credentials.PlayerId);
            else
                request.SetBodyField(Params.PlayerId, credentials.PlayerId);
        }

        if (request.IsReqiredBodyFieldUserId)
        {
            if (body is FirebaseRequestForm form)
                form.UserId = credentials.UserId;
            else if (body is FirebaseRequestBody envelope)
                envelope.SetUserId(credentials.UserId);
            else
                request.SetBodyField(Params.UserId, credentials.UserId);
        }

        // AddParameter replaces an argument of the same name, so retries do not pile up ids. The
        // user id below starts from the address set here and thus keeps the player id.
        if (request.IsReqiredParamPlayerId)
            request.SetUri(request.GetUri()!.AbsoluteUri.AddParameter(Params.PlayerId, credentials.PlayerId!));
        if (request.IsReqiredParamUserId)
            request.SetUri(request.GetUri()!.AbsoluteUri.AddParameter(Params.UserId, credentials.UserId!));
    }

    private async Task<HttpResponse> ProcessAuthError(IFirebaseRequest request, HttpResponse response)
    {
        // A request that shows no credentials, such as the sign-in itself, is not helped by new ones.
        if (response.Code != 401 || !request.IsAuthorized)
            return response;

        try
        {
            // Another request may have been refused with the same token, and have got a new one since.
            var isOutdated = request.GetHeaders().GetValueOrDefault(Headers.GameToken) != client.Credentials.GameToken;
            // Sent with "A" while the client now has "B": no new token is forced. Sent with "A"
            // and the client still has "A": the provider is told to invalidate it.
            return await Retry(request, forceUpdateCredentials: !isOutdated);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return response;
        }
    }

    /// <summary>
    /// Returns the last response received, whether or not a retry helped. Any code other than 429
    /// and 500 ends the loop, a 401 included.
    /// </summary>
    private async Task<HttpResponse> ProcessServerFallbackErrors(IFirebaseRequest request, HttpResponse response)
    {
        var retries = request.GetMethod() == HttpMethod.GET ? HttpGetRequestRetriesCount : HttpPostRequestRetriesCount;
        // The "or" belongs to the pattern, so the limit on attempts holds for both codes.
        for (var attempt = 1; attempt <= retries && response.Code is 429 or 500; attempt++)
        {
            // Waits 1, 4, then 9 seconds, to give a busy server more time after each refusal.
            await Clock.Delay(attempt * attempt);
            try
            {
                response = await Retry(request, forceUpdateCredentials: false);
            }
            catch (UnauthorizedAccessException)
            {
                // Without a sign-in, further attempts would fail in the same way, so the last
                // response stands.
                break;
            }
            catch (Exception exception)
            {
                // The response keeps its earlier code here, so the loop goes on to the next
                // attempt.
                Log.Warning(exception);
            }
        }

        return response;
    }

    private async Task<HttpResponse> Retry(IFirebaseRequest request, bool forceUpdateCredentials)
    {
        // The sign-in is sent through here as well, and would wait for its own end.
        if (request.IsAuthorized)
        {
            Log.Message("Interceptor: request credentials");
            ApplyCredentials(request, await Authorize(forceUpdateCredentials));
        }

        Log.Message($"Interceptor: retry request {request.GetUri()}");
        // Sends directly and not through a new call of the client, so a refused retry does not
        // start retries of its own.
        return await request.Send();
    }

    /// <summary>Signs in, or waits for the sign-in that is under way.</summary>
    private async Task<FirebaseClientCredentials> Authorize(bool invalidateCredentials)
    {
        // True when there is no task or the last one has ended, even in failure, so a failed
        // sign-in can be tried again. A caller who joins a running sign-in gets its result,
        // whatever argument it passed itself.
        if (_authorizationTask is not { IsCompleted: false })
            _authorizationTask = PerformAuthorization(invalidateCredentials);
        var credentials = await _authorizationTask;
        // Each waiting request checks the shared result; if one of the three values is missing,
        // all of them get the exception.
        return credentials.IsValid ? credentials : throw new UnauthorizedAccessException();
    }

    private async Task<FirebaseClientCredentials> PerformAuthorization(bool invalidateCredentials)
    {
        // Thrown inside an async method, so it is kept in the task and reaches those who await it.
        var provider = client.AuthProvider ?? throw new UnauthorizedAccessException();
        var credentials = await provider.Authorize(client, invalidateCredentials);
        // Incomplete credentials are not stored, so a failed sign-in does not wipe out those the
        // client has. Storing them lets later requests start with the new token and, for the
        // default client, saves them for the next start.
        if (credentials.IsValid)
            client.SetCredentials(credentials.GameToken, credentials.UserId, credentials.PlayerId);
        return credentials;
    }
}
