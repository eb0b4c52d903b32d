namespace Kestrova.Common.Domain.Functions;

/// <summary>The player drops a token.</summary>
public interface IJackpotPlayHandlerFunction
{
    void Execute();
}
