namespace Kestrova.Core.Http;

/// <summary>What a request does with its address.</summary>
public enum HttpMethod
{
    GET = 0,
    POST = 1,
    PUT = 2,
    DELETE = 3,
    HEAD = 4,
    CREATE = 5,
}
