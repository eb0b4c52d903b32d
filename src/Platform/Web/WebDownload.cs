/*
 * Downloads one file into memory within a time and size limit. Get checks the scheme, waits for
 * the headers and then has Read collect the body piece by piece, so an oversized file is given up
 * early. Failures of connection, status, time or size reach the caller as HttpRequestException.
 */
namespace Kestrova.Platform.Web;

/// <summary>Fetches whole files from the web, of a limited size and only over http and https.</summary>
public static class WebDownload
{
    private static readonly HttpClient s_client = new() { Timeout = TimeSpan.FromSeconds(30) };

    /// <exception cref="HttpRequestException">Whatever went wrong on the way, also a file that is too large.</exception>
    public static async Task<byte[]> Get(Uri address, int maxBytes)
    {
        if (address.Scheme != Uri.UriSchemeHttp && address.Scheme != Uri.UriSchemeHttps)
            throw new HttpRequestException($"{address.Scheme} addresses are not supported");
        try
        {
            // Returns once the headers are in, so the client's timeout no longer covers the body.
            using var response = await s_client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead).ConfigureAwait(false);
            response.EnsureSuccessStatusCode();
            // Gives the body its own 30 seconds; headers and body together may take nearly 60.
            using var limit = new CancellationTokenSource(s_client.Timeout);
            await using var body = await response.Content.ReadAsStreamAsync(limit.Token).ConfigureAwait(false);
            return await Read(body, maxBytes, limit.Token).ConfigureAwait(false);
        }
        catch (Exception error) when (error is IOException or OperationCanceledException)
        {
            throw new HttpRequestException(error is IOException ? error.Message : "The server did not answer in time", error);
        }
    }

    private static async Task<byte[]> Read(Stream body, int maxBytes, CancellationToken token)
    {
        var content = new MemoryStream();
        var buffer = new byte[81920];
        while (await body.ReadAsync(buffer, token).ConfigureAwait(false) is > 0 and var count)
        {
            // Checked before writing, so the content never exceeds maxBytes: with a limit of 100,
            // 60 + 40 passes and 60 + 41 throws.
            if (content.Length + count > maxBytes)
                throw new HttpRequestException($"The file is larger than {maxBytes} bytes");
            content.Write(buffer, 0, count);
        }

        return content.ToArray();
    }
}
