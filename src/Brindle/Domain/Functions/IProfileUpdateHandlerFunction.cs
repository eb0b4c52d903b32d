namespace Kestrova.Common.Domain.Functions;

/// <summary>The player has changed the profile.</summary>
public interface IProfileUpdateHandlerFunction
{
    void Execute();
}
