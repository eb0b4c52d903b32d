using System.Text;

namespace Kestrova.Platform.Web;

/// <summary>Sends JSON to a web address and reads a short answer.</summary>
public static class WebPost
{
    // What is sent may hold a secret of the receiver's, so it goes nowhere else.
    private static readonly HttpClient s_client = new(new HttpClientHandler { AllowAutoRedirect = false })
    {
        Timeout = System.Threading.Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = 64 * 1024,
    };

    /// <summary>The longest wait for an answer.</summary>
    public static TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(30);

    /// <returns>The status code and the text of the answer, also of a refusal.</returns>
    /// <exception cref="HttpRequestException">No answer came.</exception>
    public static async Task<(int Code, string Text)> Json(Uri address, string json)
    {
        using var limit = new CancellationTokenSource(Timeout);
        using var content = new StringContent(json, Encoding.UTF8, "application/json");
        try
        {
            using var response = await s_client.PostAsync(address, content, limit.Token).ConfigureAwait(false);
            return ((int)response.StatusCode, await response.Content.ReadAsStringAsync(limit.Token).ConfigureAwait(false));
        }
        catch (OperationCanceledException error)
        {
            throw new HttpRequestException("The server did not answer in time", error);
        }
    }
}
