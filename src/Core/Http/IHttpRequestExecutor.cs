namespace Kestrova.Core.Http;

/// <summary>Sends a request, anew each time.</summary>
public interface IHttpRequestExecutor
{
    /// <exception cref="HttpException">The request was refused, or never answered.</exception>
    Task Execute();
}

/// <summary>Sends a request and reads its answer.</summary>
public interface IHttpRequestExecutor<T> : IHttpRequestExecutor
{
    /// <returns>The record of the answer; none when its body is empty.</returns>
    /// <exception cref="HttpException">The request was refused, or never answered.</exception>
    new Task<T?> Execute();
}
