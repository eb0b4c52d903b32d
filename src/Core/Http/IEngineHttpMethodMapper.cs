namespace Kestrova.Core.Http;

/// <summary>Gives a method the word that travels.</summary>
public interface IEngineHttpMethodMapper
{
    string Map(HttpMethod method);
}
