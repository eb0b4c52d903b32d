namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at the card of somebody at the table.</summary>
public interface IProfileCardOpenHandlerFunction
{
    void Execute();
}
