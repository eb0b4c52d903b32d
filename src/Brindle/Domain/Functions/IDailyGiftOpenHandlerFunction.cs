namespace Kestrova.Common.Domain.Functions;

/// <summary>The daily gift opens.</summary>
public interface IDailyGiftOpenHandlerFunction
{
    void Execute();
}
