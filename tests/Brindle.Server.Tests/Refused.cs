/*
 * Passes only if the request throws an HttpRequestException with exactly the given status.
 */
using System.Net;

namespace Kestrova.Brindle.Server.Tests;

internal static class Refused
{
    public static async Task With(HttpStatusCode status, Task request) =>
        Assert.Equal(status, (await Assert.ThrowsAsync<HttpRequestException>(() => request)).StatusCode);
}
