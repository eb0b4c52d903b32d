using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <summary>A group of the server's functions. It only describes requests: whoever asks sends them.</summary>
public abstract class CloudService(IHostProvider hostProvider)
{
    static CloudService() => HttpJson.Use(CloudJson.Default);

    protected string Host => hostProvider.GetHost();

    /// <summary>A call in the player's name, with a form in its envelope; an empty form where none is given.</summary>
    protected IFirebaseRequestBuilder<T> Call<T>(string endpoint, FirebaseRequestBody? body = null) =>
        Post<T>(endpoint, body ?? FirebaseRequestBody.Empty).SetRequiredGameToken(true);

    protected IFirebaseRequestBuilder<T> Post<T>(string endpoint, object body) =>
        FirebaseRequest.Builder<T>(Host, endpoint, Http.HttpMethod.POST).SetBodyJson(body);
}
