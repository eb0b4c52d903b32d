namespace Kestrova.Common.Domain.Functions;

/// <summary>Reports a fault that the game can live with but its makers should know of.</summary>
public interface ICriticalErrorHandlerFunction
{
    void Execute(string details, Exception exception);
}
