namespace Kestrova.Nimbal.Core;

/// <summary>Converts one kind of record into another.</summary>
public interface IMapper<in TInput, out TOutput>
{
    TOutput Map(TInput input);
}
