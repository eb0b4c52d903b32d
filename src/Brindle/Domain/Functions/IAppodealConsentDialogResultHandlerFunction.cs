namespace Kestrova.Common.Domain.Functions;

/// <summary>The player has decided about personal ads.</summary>
public interface IAppodealConsentDialogResultHandlerFunction
{
    void Execute(bool personalizedAdsEnabled);
}
