namespace Kestrova.Core.Http.Firebase;

/// <summary>Signs requests in, and sends them again where that helps.</summary>
public interface IFirebaseRequestInterceptor : IHttpRequestInterceptor;
