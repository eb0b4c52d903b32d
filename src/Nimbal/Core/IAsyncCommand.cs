namespace Kestrova.Nimbal.Core;

/// <summary>One operation of the framework that may wait for the cloud.</summary>
public interface IAsyncCommand<TResult, in TArgs>
{
    Task<TResult> Execute(TArgs args);
}
