namespace Kestrova.Nimbal.Core;

/// <summary>One operation of the framework, done when the call returns.</summary>
public interface ICommand<out TResult, in TArgs>
{
    TResult Execute(TArgs args);
}
