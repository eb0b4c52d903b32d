using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Common.Data.Repositories;

/// <summary>Asks the server.</summary>
internal static class CloudRequests
{
    /// <summary>Fails where nothing came back: nobody knows what the server did then.</summary>
    public static async Task<T> Send<T>(this IHttpRequest<T> request) where T : class =>
        await FirebaseClient.Execute(request) ?? throw new InvalidDataException($"{request.GetUri()} answered nothing.");
}
