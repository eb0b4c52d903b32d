namespace Kestrova.Common.Domain.Functions;

/// <summary>The player has taken the daily gift.</summary>
public interface IDailyGiftCollectHandlerFunction
{
    void Execute(bool multiply);
}
