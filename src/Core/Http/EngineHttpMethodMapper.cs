/*
 * Gives a method's enum name; an undefined value, which would print as digits, becomes GET.
 */
namespace Kestrova.Core.Http;

/// <inheritdoc />
public sealed class EngineHttpMethodMapper : IEngineHttpMethodMapper
{
    public string Map(HttpMethod method) => Enum.IsDefined(method) ? method.ToString() : nameof(HttpMethod.GET);
}
