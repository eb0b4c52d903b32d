namespace Kestrova.Nimbal.Core.Generic;

/// <summary>A mapper made of a function.</summary>
public sealed class Mapper<TInput, TOutput>(Func<TInput, TOutput> mapperFunction) : IMapper<TInput, TOutput>
{
    public TOutput Map(TInput input) => mapperFunction(input);
}
