namespace Kestrova.Common.Domain.Functions;

/// <summary>The player watches an ad for what is missing.</summary>
public interface INotEnoughBalanceDialogWatchAdsClickHandlerFunction
{
    void Execute();
}
