namespace Kestrova.Core.Http.Firebase;

/// <summary>The envelope in which a callable function gives its answer.</summary>
public abstract class FirebaseFunctionResult<T> where T : class
{
    public T? Result { get; init; }

    public abstract bool IsSuccess { get; }
}
